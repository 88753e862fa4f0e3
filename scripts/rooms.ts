/**
 * Checks that every file imports only from its own folder and from those below it, that rules know no screens, that
 * markup takes the one way onto the page, and that older browsers can read the code.
 */
import { readdirSync, readFileSync } from "node:fs";
import { dirname, join, sep } from "node:path";

/** The folders under `src/`, from the ground up. `docs/house.md` says what lives in each. */
const FLOORS = [
  ["platform"],
  ["content", "core", "i18n"],
  ["art"],
  ["gear"],
  ["world"],
  ["pets"],
  ["bonuses"],
  ["skilling"],
  ["items"],
  ["combat"],
  ["bosses"],
  ["quests"],
  ["town"],
  ["cloud", "offline"],
  ["tools"],
  ["scene", "sound"],
  ["shell"],
];
/** Rooms of the game's rules: a screen in one of them, or in `parts/`, may show what any of them knows. */
const RULES = FLOORS.slice(3, 13).flat();

const floorOf = (folder: string): number => FLOORS.findIndex((folders) => folders.includes(folder));
const isScreen = (file: string): boolean => /\.(screen|css)$/.test(file) || file.startsWith(`parts${sep}`);

function complaint(file: string, imported: string): string | null {
  const [from = "", to = ""] = [file, imported].map((path) => path.split(sep)[0]);
  if (from === to || !imported.includes(sep)) return null;
  const showing = isScreen(file.replace(/\.ts$/, ""));
  if (isScreen(imported) && !showing && floorOf(from) < floorOf("shell")) return "rules don't know screens";
  const floor = from === "parts" || (showing && RULES.includes(from)) ? floorOf("town") : floorOf(from);
  if (to !== "parts" && floorOf(to) < 0) return `${to}/ has no floor in scripts/rooms.ts`;
  return floorOf(to) > floor ? `${to}/ stands above ${from}/` : null;
}

/** Markup goes onto the page through `show`; scenes fill their hosts themselves. */
const WRITING = /\b(?:innerHTML|insertAdjacentHTML)\b/;
const MAY_WRITE = ["core", "scene"];

/** Safari before 16.4 reads no file that holds such a pattern. */
const LOOKS_BACK = /\(\?<[=!]/;

const IMPORT = /(?:from |import[ (])"(\.[^"]+)"/g;

let wrong = 0;
for (const name of readdirSync("src", { encoding: "utf8", recursive: true })) {
  const path = join("src", name);
  if (!name.endsWith(".ts") || name.endsWith(".test.ts") || !name.includes(sep)) continue;
  const code = readFileSync(path, "utf8");
  if (WRITING.test(code) && !MAY_WRITE.includes(name.split(sep)[0] ?? "")) {
    console.error(`${path}: markup goes onto the page through core/show.ts`);
    wrong++;
  }
  if (LOOKS_BACK.test(code)) {
    console.error(`${path}: not every browser can look back in a text`);
    wrong++;
  }
  for (const [, target = ""] of code.matchAll(IMPORT)) {
    const said = complaint(name, join(dirname(name), target));
    if (!said) continue;
    console.error(`${path} imports ${target}: ${said}`);
    wrong++;
  }
}
if (wrong) process.exitCode = 1;
