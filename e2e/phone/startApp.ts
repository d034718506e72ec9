import { App } from "./App";
import type { Input, Output } from "./messages";

// This process runs one app, from its start to its end. The parent process passes messages between the app and the
// browser page.

/** React Native reports this error whenever Gesture Handler starts. */
const KNOWN_ERROR = /'getViewManagerConfig\('getConstants'\)' is not available/;

const [, , folder = ""] = process.argv;
const show = (output: Output) => process.send?.(output);
const report = (error: unknown) => {
  const text = (error as Error | undefined)?.stack ?? String(error);
  if (!KNOWN_ERROR.test(text)) {
    show({ type: "error", text });
  }
};
let app: App | undefined;

process.on("uncaughtException", report);
process.on("unhandledRejection", report);
process.on("disconnect", () => process.exit());
// Handle each message separately, so that React finishes its work for one message before the next one is handled.
process.on("message", (input: Input) => void setImmediate(handle, input));

function handle(input: Input): void {
  if (input.type === "start") {
    if (!app) {
      app = new App(input, folder, show, report);
      app.run();
    }
    if (!input.isHidden) {
      app.open(input);
    }
  } else {
    app?.handle(input);
  }
}
