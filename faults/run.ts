import { pageFactory } from "./bundle";
import { tellStory } from "./story";

/* Tells many stories and names the seeds of those that went wrong: `npm run faults -- 5000`, or one alone: `-- seed 17`. PLOT='{"devices":1}' in the environment leaves kinds of trouble out. */

const [first = "2000", second] = process.argv.slice(2);
const chatty = first === "seed";
const newPage = await pageFactory();

if (chatty) {
  const { faults, log } = await tellStory(Number(second), newPage, JSON.parse(process.env.PLOT ?? "{}"));
  console.log(log.join("\n"));
  console.log(faults.join("\n") || "all is well");
} else {
  const start = performance.now();
  const kinds = new Map<string, number[]>();
  let bad = 0;
  for (let seed = 1; seed <= Number(first); seed++) {
    const { faults } = await tellStory(seed, newPage, JSON.parse(process.env.PLOT ?? "{}"));
    if (faults.length) bad++;
    for (const kind of new Set(faults.map((fault) => fault.split(":")[0] as string))) {
      const seeds = kinds.get(kind) ?? [];
      seeds.push(seed);
      kinds.set(kind, seeds);
    }
  }
  console.log(`${first} stories in ${((performance.now() - start) / 1000).toFixed(1)} s, ${bad} went wrong`);
  for (const [kind, seeds] of kinds) console.log(`${seeds.length} x ${kind}  seeds ${seeds.slice(0, 16).join(" ")}`);
  process.exitCode = bad ? 1 : 0;
}
