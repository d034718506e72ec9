import { App } from "./App";
import type { Input, Output } from "./messages";

// The process of one app, from its start to its end. It speaks with the screen by way of the process that began it.

const [, , folder = ""] = process.argv;
const show = (output: Output) => process.send?.(output);
const report = (error: unknown) => show({ type: "error", text: (error as Error)?.stack ?? String(error) });
let app: App | undefined;

process.on("uncaughtException", report);
process.on("unhandledRejection", report);
process.on("disconnect", () => process.exit());
// Each by itself: what React does about one is done before the next.
process.on("message", (input: Input) => void setImmediate(handle, input));

function handle(input: Input): void {
  if (input.type === "start") {
    if (!app) {
      app = new App(input, folder, show);
      app.run();
    }
    if (!input.isHidden) {
      app.open(input);
    }
  } else {
    app?.handle(input);
  }
}
