import { defineConfig } from "vitest/config";

export default defineConfig({
  base: "./",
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
  test: {
    include: ["src/**/*.test.ts", "faults/**/*.test.ts", "pictures/**/*.test.ts", "music/**/*.test.ts"],
    environment: "node",
  },
});
