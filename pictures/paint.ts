/**
 * Paints every picture file and vector icon of the game, on all cores, and does nothing when no drawing has changed.
 * Called with names of families it paints those alone and prints their paths and vector icons.
 */
import { execFile } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { availableParallelism } from "node:os";
import { dirname, join, relative } from "node:path";
import { fileURLToPath } from "node:url";
import { promisify } from "node:util";
import { png, svg } from "./encode";
import { familyNames, loadFamily } from "./family";

const here = dirname(fileURLToPath(import.meta.url));
const assets = join(here, "../public/Assets");
const vectorArt = join(here, "../src/art/vector-art.json");
const stamp = join(assets, ".painted");

async function paintFamilies(names: readonly string[]): Promise<void> {
  const paths: string[] = [];
  const save = (path: string, content: Uint8Array | string) => {
    mkdirSync(dirname(join(assets, path)), { recursive: true });
    writeFileSync(join(assets, path), content);
    paths.push(path);
  };
  const drawn: Record<string, string> = {};
  for (const { pictures = {}, icons = {}, files = {} } of await Promise.all(names.map(loadFamily))) {
    for (const [path, draw] of Object.entries(pictures)) {
      const pic = draw();
      save(path, png(pic.size, pic.size, pic.rgba()));
    }
    for (const [path, make] of Object.entries(files)) save(path, make());
    for (const [key, draw] of Object.entries(icons)) drawn[key] = svg(draw());
  }
  process.stdout.write(JSON.stringify({ paths, icons: drawn }));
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
  rmSync(stamp, { force: true });
  const cores = availableParallelism();
  const icons: Record<string, string> = {};
  const painted = new Set<string>();
  const paintShare = async (share: number) => {
    const names = familyNames().filter((_, i) => i % cores === share);
    if (names.length === 0) return;
    const args = [...process.execArgv, fileURLToPath(import.meta.url), ...names];
    const { stdout } = await promisify(execFile)(process.execPath, args, { maxBuffer: 1 << 28 });
    const done = JSON.parse(stdout) as { paths: string[]; icons: Record<string, string> };
    Object.assign(icons, done.icons);
    for (const path of done.paths) painted.add(path);
  };
  await Promise.all(Array.from({ length: cores }, (_, share) => paintShare(share)));
  // The old pictures stay in place until here, for whoever is looking at the game meanwhile.
  for (const entry of readdirSync(assets, { recursive: true, withFileTypes: true })) {
    const path = join(entry.parentPath, entry.name);
    if (entry.isFile() && !painted.has(relative(assets, path).replaceAll("\\", "/"))) rmSync(path);
  }
  const sorted = Object.fromEntries(Object.entries(icons).sort(([a], [b]) => (a < b ? -1 : 1)));
  mkdirSync(dirname(vectorArt), { recursive: true });
  writeFileSync(vectorArt, JSON.stringify(sorted));
  writeFileSync(stamp, wanted);
}

const wantedFamilies = process.argv.slice(2);
await (wantedFamilies.length > 0 ? paintFamilies(wantedFamilies) : paintAll());
