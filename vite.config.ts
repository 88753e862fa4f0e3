import { defineConfig } from "vitest/config";

export default defineConfig({
  base: "./",
  build: {
    target: "es2022",
    chunkSizeWarningLimit: 4000,
    // Taps name their functions in the markup, and the tutorial finds buttons by them.
    rolldownOptions: { output: { keepNames: true } },
  },
  test: { include: ["src/**/*.test.ts", "pictures/**/*.test.ts"], environment: "node" },
});
