/*
 * Runs the sandbox as a command-line process, configured by options and environment variables.
 * Once the server listens, its addresses are printed as one line of JSON.
 */
import { parseArgs } from "node:util";
import { createSandbox } from "./createSandbox";
import { readNumericSettings } from "./state";

const { values } = parseArgs({
  options: {
    port: { type: "string", default: "8787" },
    host: { type: "string", default: "127.0.0.1" },
    state: { type: "string", default: process.env.SANDBOX_STATE },
    "live-rates": { type: "boolean", default: false },
    log: { type: "boolean", default: false },
  },
});

const sandbox = createSandbox({
  stateFile: values.state,
  liveRates: values["live-rates"],
  numbers: readNumericSettings(process.env),
  log: values.log ? console.log : undefined,
});

async function stop(exitCode: number): Promise<void> {
  // Closing comes first because `process.exit` doesn't wait for unfinished asynchronous work.
  await sandbox.close();
  process.exit(exitCode);
}

process.on("SIGINT", () => void stop(0));
process.on("SIGTERM", () => void stop(0));

async function start(): Promise<void> {
  try {
    const { url, wsUrl } = await sandbox.listen({ port: Number(values.port), host: values.host });
    console.log(JSON.stringify({ url, wsUrl }));
  } catch (error) {
    // A taken port ends the process with code 2 and other failures with 1, so a calling script can
    // tell them apart.
    const isTaken = error instanceof Error && "code" in error && error.code === "EADDRINUSE";
    console.error(isTaken ? `Port ${values.port} is taken.` : `The sandbox can't start: ${error}`);
    await stop(isTaken ? 2 : 1);
  }
}

void start();
