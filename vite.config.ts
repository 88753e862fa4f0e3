/// <reference types="vitest/config" />
import { defineConfig, type Plugin } from "vite";
import { fetchedEarly, keptPictures } from "./scripts/build-plugins.ts";
import { installation } from "./src/platform/settings.ts";
import { checkSettings } from "./src/platform/settings-check.ts";

/** Tells whoever builds the game for players what is wrong with their settings. */
function checkedSettings(): Plugin {
  return {
    name: "checked-settings",
    apply: (_, { mode }) => mode !== "test",
    buildStart() {
      const { wrong, missing } = checkSettings(installation);
      const say = (lines: string[]) => lines.length && this.warn(["src/platform/settings.ts:", ...lines].join("\n  "));
      say([...wrong, ...missing]);
      if (wrong.length && !this.meta.watchMode) this.error("The game isn't built before the settings are right.");
    },
  };
}

export default defineConfig({
  base: "./",
  plugins: [
    checkedSettings(),
    // What stands later here comes first in the page.
    installation.cloudConfig && fetchedEarly("online-cloud"),
    fetchedEarly("main"),
    keptPictures(),
  ],
  build: {
    target: "es2022",
    // Not `assets`: a Mac and Windows take that for the folder of the pictures.
    assetsDir: "code",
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
  test: {
    include: ["src/**/*.test.ts", "faults/**/*.test.ts", "pictures/**/*.test.ts", "music/**/*.test.ts"],
    environment: "node",
    // A busy machine takes its time.
    testTimeout: 120_000,
  },
});
