/*
 * Starts the sandbox and the app's web server as child processes on free ports, waits until both
 * answer, and prints their addresses. Stopping is coordinated by one flag, which is set by a
 * signal or by a child that ends too early. It ends the waiting loops, suppresses the final
 * message, and marks further exits of children as expected.
 */
import { type ChildProcess, spawn } from "node:child_process";
import { createServer } from "node:net";
import { join } from "node:path";

const ROOT = join(import.meta.dirname, "..");
const HOST = "127.0.0.1";
const SANDBOX_PORT = 8787;
const APP_PORT = 8081;

const showLog = process.argv.includes("--log");
const children: ChildProcess[] = [];
let isStopping = false;

function isFree(port: number): Promise<boolean> {
  return new Promise((resolve) => {
    const server = createServer();
    server.once("error", () => resolve(false));
    // Only a successful attempt to listen shows that the port is free. Resolve after closing, so
    // that the port is available again when the caller uses it.
    server.listen(port, HOST, () => server.close(() => resolve(true)));
  });
}

async function findPort(name: string, wanted: number): Promise<number> {
  let port = wanted;
  // Tries one port after the other: if 8787 and 8788 are taken, the result is 8789.
  while (!(await isFree(port))) {
    port += 1;
  }
  if (port !== wanted) {
    console.log(`Port ${wanted} is already in use, so the ${name} uses ${port}.`);
  }
  return port;
}

function stop(exitCode: number): void {
  // Only the first call counts, so children that exit after Ctrl-C can't change the exit code from
  // 0 to 1.
  if (isStopping) {
    return;
  }
  isStopping = true;
  // Don't exit right away. Node.js ends by itself with this code as soon as the children have
  // ended.
  process.exitCode = exitCode;
  for (const child of children) {
    child.kill("SIGTERM");
  }
}

/**
 * Starts a program that stops when this script does. If the program stops earlier, prints the end of its output, and
 * stops the script and all other programs, too.
 */
function run(name: string, command: string, args: string[], cwd: string, env: Record<string, string>): void {
  const child = spawn(command, args, {
    cwd: join(ROOT, cwd),
    env: { ...process.env, ...env },
    stdio: ["ignore", "pipe", "pipe"],
  });
  let output = "";
  for (const stream of [child.stdout, child.stderr]) {
    stream.on("data", (chunk: Buffer) => {
      // Keeps the last 8000 characters of both streams together. The streams must be read even if
      // nothing is printed, because a full pipe would block the child.
      output = (output + chunk.toString()).slice(-8000);
    });
  }
  child.on("exit", (code) => {
    if (!isStopping) {
      console.error(`${output}\nThe ${name} has stopped (exit code ${code}).`);
      stop(1);
    }
  });
  children.push(child);
}

async function waitFor(url: string): Promise<string> {
  while (!isStopping) {
    try {
      const response = await fetch(url);
      // A 404 also proves that the server is running, even if it has no page at this address.
      if (response.ok || response.status === 404) {
        return await response.text();
      }
    } catch {
      // The server isn't listening yet, so try again.
    }
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
  return "";
}

async function main(): Promise<void> {
  const sandboxPort = await findPort("sandbox", SANDBOX_PORT);
  const appPort = await findPort("app", APP_PORT);
  const sandboxUrl = `http://${HOST}:${sandboxPort}/`;
  const appUrl = `http://localhost:${appPort}/`;

  run(
    "sandbox",
    join(ROOT, "node_modules/.bin/tsx"),
    [
      "src/main.ts",
      "--port",
      String(sandboxPort),
      "--state",
      join(ROOT, ".sandbox/state.json"),
      "--live-rates",
    ],
    "sandbox",
    {},
  );
  run(
    "app",
    join(ROOT, "node_modules/.bin/expo"),
    ["start", "--web", "--localhost", "--port", String(appPort)],
    "app",
    {
      BROWSER: "none",
      EXPO_NO_TYPESCRIPT_SETUP: "1",
      EXPO_OFFLINE: "1",
      EXPO_NO_TELEMETRY: "1",
      EXPO_PUBLIC_JSON_RPC_URL: `ws://${HOST}:${sandboxPort}/api/v1/ws`,
      EXPO_PUBLIC_REST_API_URL: sandboxUrl,
      EXPO_PUBLIC_CONSOLE_LOG: showLog ? "1" : "",
    },
  );

  console.log("Starting the sandbox and the app. The first start takes a minute.");
  await waitFor(sandboxUrl);
  const page = await waitFor(appUrl);
  // If the script is being stopped, the page is an empty text, so there is no match and no bundle
  // to request.
  const bundle = /<script src="([^"]+)"/.exec(page)?.[1];
  if (bundle) {
    // Create the bundle now, so that the browser doesn't have to wait for it.
    await waitFor(new URL(bundle, appUrl).href);
  }
  if (isStopping) {
    return;
  }
  console.log(`
  Tovrin Wallet   ${appUrl}
  Sandbox         ${sandboxUrl}

  Sign in with Google or Apple and choose "life" (PIN 1234) for a wallet that is
  already in use, or type any name to create a new one.
  Press Ctrl-C to stop both.
`);
}

// Without these handlers, a signal sent only to this script would end it and leave its children
// running.
process.on("SIGINT", () => stop(0));
process.on("SIGTERM", () => stop(0));
void main();
