/** Prints the stored text of a late-game save, for trying things by hand: put it under "quillfen_v2" in the browser. */
import { lateGame } from "../test/late-game";

process.stdout.write(JSON.stringify(lateGame()));
