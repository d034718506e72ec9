import { spawn } from "node:child_process";
import { join } from "node:path";
import { expect, onTestFinished, test } from "vitest";

test("stopping npm also stops all processes that npm has started", async () => {
  const npm = spawn("npm", ["start"], {
    cwd: join(import.meta.dirname, ".."),
    env: { ...process.env, NODE_ENV: "development" },
    // Put npm into a new process group, which also contains the processes that npm starts.
    detached: true,
  });
  /** Sends a signal to the whole group. Returns whether the group still has processes. */
  const signalGroup = (signal: NodeJS.Signals | 0) => {
    try {
      return process.kill(-(npm.pid ?? Number.NaN), signal);
    } catch {
      return false;
    }
  };
  onTestFinished(() => void signalGroup("SIGKILL"));
  let output = "";
  for await (const chunk of npm.stdout) {
    output += chunk;
    if (output.includes("Starting the sandbox")) {
      npm.kill();
    }
  }
  expect(output).toContain("Starting the sandbox");
  await expect.poll(() => signalGroup(0), { timeout: 10_000 }).toBe(false);
});
