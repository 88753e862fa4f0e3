/** Starts the game for playing and developing: installs what is missing, paints the pictures, serves the page. */
import { spawnSync } from "node:child_process";
import { installPackages, main, SetupError } from "./setup.mjs";

await main(async () => {
  installPackages();
  const { status } = spawnSync("npm", ["run", "--silent", "paint"], {
    stdio: "inherit",
    shell: process.platform === "win32",
  });
  if (status !== 0) throw new SetupError("The pictures could not be painted: see the lines above.");
  const { createServer } = await import("vite");
  const server = await createServer({ server: { host: true } });
  await server.listen();
  console.log("\nQuillfen runs. Open it in a window the size of a phone:");
  server.printUrls();
});
