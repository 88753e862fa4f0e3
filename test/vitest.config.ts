import { defineConfig } from "vitest/config";

export default defineConfig({
  test: {
    include: ["test/**/*.test.ts"],
    globalSetup: "test/serve.ts",
    // What a test waits for has its own limit, half a minute: a broken game is noticed by that. A whole test may take
    // long on a slow or busy machine.
    testTimeout: 300_000,
    hookTimeout: 60_000,
    expect: { poll: { timeout: 30_000 } },
  },
});
