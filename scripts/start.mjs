/** Starts the game for playing and developing: installs what is missing, paints the pictures, serves the page. */
import { spawn } from "node:child_process";
import { once } from "node:events";
import { installPackages, main, paint, program } from "./setup.mjs";

await main(async () => {
  installPackages({ toPlay: true });
  paint("without", "music");
  const { createServer } = await import("vite");
  let music = null;
  const server = await createServer({
    server: { host: true },
    plugins: [
      {
        name: "music-comes-later",
        configureServer({ middlewares }) {
          middlewares.use("/Assets/Sounds", (_request, _response, next) => void Promise.resolve(music).then(next));
        },
      },
    ],
  });
  await server.listen();
  console.log("\nQuillfen runs. Open it in a window the size of a phone:");
  server.printUrls();
  // Rendering it takes longer than all pictures together, and nobody hears it before the page is open.
  music = once(spawn(...program("tsx", "pictures/paint.ts"), { stdio: "inherit" }), "exit").then(() => {});
});
