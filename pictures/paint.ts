/**
 * Paints every picture file and vector icon of the game, on all cores, and does nothing when no drawing has changed.
 * Called with a family's name it paints that family alone and prints its vector icons.
 */
import { execFile } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { availableParallelism } from "node:os";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import { promisify } from "node:util";
import { png, svg } from "./encode";
import { familyNames, loadFamily } from "./family";

const here = dirname(fileURLToPath(import.meta.url));
const assets = join(here, "../public/Assets");
const vectorArt = join(here, "../src/art/vector-art.json");
const stamp = join(assets, ".painted");

async function paintFamily(name: string): Promise<void> {
  const { pictures = {}, icons = {}, files = {} } = await loadFamily(name);
  const save = (path: string, content: Uint8Array | string) => {
    mkdirSync(dirname(join(assets, path)), { recursive: true });
    writeFileSync(join(assets, path), content);
  };
  for (const [path, draw] of Object.entries(pictures)) {
    const pic = draw();
    save(path, png(pic.size, pic.size, pic.rgba()));
  }
  for (const [path, make] of Object.entries(files)) save(path, make());
  const drawn = Object.entries(icons).map(([key, draw]) => [key, svg(draw())]);
  process.stdout.write(JSON.stringify(Object.fromEntries(drawn)));
}

/** A fingerprint of all drawings and of the painter itself. */
function fingerprint(): string {
  const hash = createHash("sha256").update(readFileSync(join(here, "../src/art/interface-icons.ts")));
  for (const file of readdirSync(here, { recursive: true, encoding: "utf8" }).sort()) {
    if (file.endsWith(".ts")) hash.update(file).update(readFileSync(join(here, file)));
  }
  return hash.digest("hex");
}

async function paintAll(): Promise<void> {
  const wanted = fingerprint();
  if (existsSync(stamp) && existsSync(vectorArt) && readFileSync(stamp, "utf8") === wanted) return;
  rmSync(assets, { recursive: true, force: true });
  mkdirSync(assets, { recursive: true });
  const waiting = familyNames();
  const icons: Record<string, string> = {};
  const worker = async () => {
    for (let name = waiting.shift(); name; name = waiting.shift()) {
      const args = [...process.execArgv, fileURLToPath(import.meta.url), name];
      const { stdout } = await promisify(execFile)(process.execPath, args, { maxBuffer: 1 << 28 });
      Object.assign(icons, JSON.parse(stdout));
    }
  };
  await Promise.all(Array.from({ length: availableParallelism() }, worker));
  const sorted = Object.fromEntries(Object.entries(icons).sort(([a], [b]) => (a < b ? -1 : 1)));
  mkdirSync(dirname(vectorArt), { recursive: true });
  writeFileSync(vectorArt, JSON.stringify(sorted));
  writeFileSync(stamp, wanted);
}

const family = process.argv[2];
await (family ? paintFamily(family) : paintAll());
