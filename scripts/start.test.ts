import { spawn } from "node:child_process";
import { join } from "node:path";
import { expect, test } from "vitest";

test("stopping npm also stops all processes that npm has started", async () => {
  const npm = spawn("npm", ["start"], {
    cwd: join(import.meta.dirname, ".."),
    env: { ...process.env, NODE_ENV: "development" },
  });
  let output = "";
  // The output ends when all processes that can write to it have ended.
  for await (const chunk of npm.stdout) {
    output += chunk;
    if (output.includes("Starting the sandbox")) {
      npm.kill();
    }
  }
  expect(output).toContain("Starting the sandbox");
});
