import { backdrops } from "../stage/backdrops";

/** The places behind bosses and special resources. */
export const data = { backdrops };
