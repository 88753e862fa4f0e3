/** Makes what the project's commands need: the packages and the pictures. */
import { main, makeReady } from "./setup.mjs";

await main(makeReady);
