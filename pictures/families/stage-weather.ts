import { weather } from "../stage/weather";

/** The season and the weather around the scenes. */
export const data = { weather };
