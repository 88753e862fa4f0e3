import { readFileSync } from "node:fs";
import type { Plugin } from "vite";
import { defineConfig } from "vitest/config";

const FOLDER = "Assets/Drawn";

/** Gives every drawing an address of its own, as pictures have: a page that wrote them all out would be slow. */
function drawings(): Plugin {
  const read = (): [key: string, picture: string][] =>
    Object.entries<string>(JSON.parse(readFileSync("src/art/vector-art.json", "utf8"))).map(([key, art]) => [
      key,
      art.replace("<svg", '<svg xmlns="http://www.w3.org/2000/svg"'),
    ]);
  return {
    name: "drawings",
    configureServer({ middlewares }) {
      middlewares.use(`/${FOLDER}`, ({ url = "" }, answer, next) => {
        const picture = new Map(read()).get(url.slice(1).replace(/\.svg.*$/, ""));
        if (picture) answer.setHeader("Content-Type", "image/svg+xml").end(picture);
        else next();
      });
    },
    generateBundle() {
      for (const [key, source] of read()) this.emitFile({ type: "asset", fileName: `${FOLDER}/${key}.svg`, source });
    },
  };
}

export default defineConfig({
  base: "./",
  plugins: [drawings()],
  build: {
    target: "es2022",
    chunkSizeWarningLimit: 4000,
    rolldownOptions: {
      output: {
        // Taps name their functions in the markup, and the tutorial finds buttons by them.
        keepNames: true,
        // Beside the page: pages hand pictures to styles, and their addresses count from the style sheet.
        assetFileNames: "[name]-[hash][extname]",
      },
    },
  },
  test: { include: ["src/**/*.test.ts", "faults/**/*.test.ts", "pictures/**/*.test.ts"], environment: "node" },
});
