import { fork } from "node:child_process";
import { availableParallelism } from "node:os";
import { fileURLToPath } from "node:url";
import { pageFactory } from "./bundle";
import { tellStory } from "./story";

/*
 * Tells many stories and names the seeds of those that went wrong: `npm run faults -- 5000`, or `npm run faults -- 5000
 * from 7000000` for others; or one of them with all that happens in it: `npm run faults -- seed 17`. PLOT='{"devices":1}' in the environment leaves kinds of trouble out.
 */

const plot = JSON.parse(process.env.PLOT ?? "{}");

/** A fault by its kind, and the story that it came up in. */
type Found = [kind: string, seed: number];

async function tellOne(seed: number): Promise<void> {
  const { faults, log } = await tellStory(seed, await pageFactory(), plot);
  console.log(log.join("\n"));
  console.log(faults.join("\n") || "all is well");
  process.exitCode = faults.length ? 1 : 0;
}

/** A helper process tells every n-th story. */
async function tellShare(first: number, step: number, last: number): Promise<void> {
  const newPage = await pageFactory();
  const found: Found[] = [];
  for (let seed = first; seed <= last; seed += step) {
    const { faults } = await tellStory(seed, newPage, plot);
    for (const kind of new Set(faults.map((fault) => fault.replace(/:.*/, "")))) found.push([kind, seed]);
  }
  process.send?.(found);
}

async function tellMany(count: number, from: number): Promise<void> {
  const start = performance.now();
  const step = availableParallelism();
  const shares = Array.from({ length: step }, (_, i) => {
    const helper = fork(fileURLToPath(import.meta.url), ["share", ...[from + i, step, from + count - 1].map(String)]);
    return new Promise<Found[]>((resolve, reject) => {
      helper.once("message", (found) => resolve(found as Found[]));
      helper.once("exit", () => reject(new Error("a helper process ended early")));
    });
  });
  const found = (await Promise.all(shares)).flat().sort(([, a], [, b]) => a - b);
  const bad = new Set(found.map(([, seed]) => seed)).size;
  console.log(`${count} stories in ${((performance.now() - start) / 1000).toFixed(1)} s, ${bad} went wrong`);
  for (const kind of new Set(found.map(([name]) => name))) {
    const seeds = found.filter(([name]) => name === kind).map(([, seed]) => seed);
    console.log(`${seeds.length} x ${kind}: seeds ${seeds.slice(0, 16).join(" ")}`);
  }
  process.exitCode = bad ? 1 : 0;
}

const [first = "5000", ...rest] = process.argv.slice(2);
const [a = 0, b = 0, c = 0] = rest.map(Number);
if (first === "share") await tellShare(a, b, c);
else if (first === "seed") await tellOne(a);
else await tellMany(Number(first), rest[0] === "from" ? b : 1);
