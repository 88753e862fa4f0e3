/**
 * Paints every picture file, vector icon and sprite of the game, on all cores, and leaves alone the families in which
 * nothing has changed; "without" and names of families leaves those for later. Called with names of families it paints
 * those alone and prints what came of it.
 */
import { execFile } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { availableParallelism } from "node:os";
import { dirname, join, relative, resolve } from "node:path";
import { fileURLToPath } from "node:url";
import { promisify } from "node:util";
import { png, svg } from "./encode";
import { familyNames, loadFamily } from "./family";

const here = dirname(fileURLToPath(import.meta.url));
const root = join(here, "..");
const assets = "public/Assets";
const sprites = "src/scene/art";
const iconNames = "src/art/drawn.json";
const notes = join(root, assets, ".painted");

/** What a family painted, and the fingerprint of its drawings at that time. */
interface Painted {
  print: string;
  files: string[];
  icons: string[];
}

function save(path: string, content: Uint8Array | string): string {
  const file = join(root, path);
  mkdirSync(dirname(file), { recursive: true });
  // What is as it was stays untouched: an open page starts anew when something changes that it is made of.
  if (!existsSync(file) || !readFileSync(file).equals(Buffer.from(content))) writeFileSync(file, content);
  return path;
}

async function paintFamily(name: string): Promise<Omit<Painted, "print">> {
  const { pictures = {}, icons = {}, files = {}, data = {} } = await loadFamily(name);
  const made = Object.entries(files).map(async ([path, make]) => save(`${assets}/${path}`, await make()));
  return {
    files: [
      ...Object.entries(pictures).map(([path, draw]) => {
        const pic = draw();
        return save(`${assets}/${path}`, png(pic.width, pic.height, pic.rgba()));
      }),
      ...(await Promise.all(made)),
      ...Object.entries(icons).map(([key, draw]) => save(`${assets}/Drawn/${key}.svg`, svg(draw()))),
      ...Object.entries(data).map(([key, make]) => save(`${sprites}/${key}.json`, JSON.stringify(make()))),
    ],
    icons: Object.keys(icons),
  };
}

/** A fingerprint of a family's drawings, of all that they import, and of the painter itself. */
function fingerprint(name: string): string {
  const read = new Map<string, string>();
  const visit = (file: string): void => {
    if (read.has(file)) return;
    const text = readFileSync(file, "utf8");
    read.set(file, text);
    for (const [, from = ""] of text.matchAll(/"(\.\.?\/[^"]+?)(?:\.ts)?"/g)) {
      const target = `${resolve(dirname(file), from)}.ts`;
      if (existsSync(target)) visit(target);
    }
  };
  visit(join(here, "families", `${name}.ts`));
  visit(fileURLToPath(import.meta.url));
  const hash = createHash("sha256");
  for (const [file, text] of [...read].sort(([a], [b]) => (a < b ? -1 : 1)))
    hash.update(relative(root, file)).update(text);
  return hash.digest("hex");
}

function lastPainted(): Record<string, Painted> {
  try {
    return JSON.parse(readFileSync(notes, "utf8"));
  } catch {
    return {}; // The first time here, or a visit that was cut off.
  }
}

async function paintAll(without: readonly string[]): Promise<void> {
  const before = lastPainted();
  const now: Record<string, Painted> = {};
  const stale: string[] = [];
  for (const name of familyNames()) {
    const print = fingerprint(name);
    const last = before[name];
    if (without.includes(name)) {
      if (last) now[name] = last;
    } else if (last?.print === print && last.files?.every((file) => existsSync(join(root, file)))) now[name] = last;
    else {
      stale.push(name);
      now[name] = { print, files: [], icons: [] };
    }
  }
  if (stale.length === 0 && Object.keys(before).length === Object.keys(now).length && existsSync(join(root, iconNames)))
    return;
  const cores = Math.min(stale.length, availableParallelism());
  const paintShare = async (share: number) => {
    const args = [...process.execArgv, fileURLToPath(import.meta.url), ...stale.filter((_, i) => i % cores === share)];
    const { stdout } = await promisify(execFile)(process.execPath, args, { maxBuffer: 1 << 28 });
    for (const [name, painted] of Object.entries(JSON.parse(stdout))) Object.assign(now[name] ?? {}, painted);
  };
  await Promise.all(Array.from({ length: cores }, (_, share) => paintShare(share)));
  // The old pictures stay in place until here, for whoever is looking at the game meanwhile.
  const wanted = new Set(Object.values(now).flatMap(({ files }) => files));
  for (const file of Object.values(before).flatMap(({ files }) => files ?? [])) {
    if (!wanted.has(file)) rmSync(join(root, file), { force: true });
  }
  save(
    iconNames,
    JSON.stringify(
      Object.values(now)
        .flatMap(({ icons }) => icons)
        .sort(),
    ),
  );
  writeFileSync(notes, JSON.stringify(now));
}

const [first, ...others] = process.argv.slice(2);
if (!first || first === "without") await paintAll(others);
else {
  const painted: Record<string, Omit<Painted, "print">> = {};
  for (const name of [first, ...others]) painted[name] = await paintFamily(name);
  process.stdout.write(JSON.stringify(painted));
}
