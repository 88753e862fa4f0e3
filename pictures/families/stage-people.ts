import { doll } from "../stage/doll";

/** What the page colours by itself: everybody's rows, and where their hands and tools are. */
export const data: Record<string, () => unknown> = { doll };
