/*
 * Fills one folder with the app's Android bundle and the page that displays it, and starts a
 * server for that folder. `E2E_REUSE` can skip the Expo build, but the page is bundled and written
 * again on every run. The server has to start before the HTML is written, because the HTML carries
 * its port. The caller receives the server's `close` function.
 */
import { existsSync, mkdirSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { build } from "esbuild";
import { FAILURES_FOLDER, PHONE_FOLDER, runExpo } from "../src/harness/buildApp";
import { ensurePhoneFont } from "../src/harness/ensurePhoneFont";
import { findChromium } from "../src/harness/findChromium";
import { startPhoneServer } from "./startPhoneServer";

/** Builds the app's Android bundle with its images. Also saves the app's configuration, as a real build does. */
async function buildAndroidApp(): Promise<void> {
  rmSync(PHONE_FOLDER, { recursive: true, force: true });
  mkdirSync(PHONE_FOLDER, { recursive: true });
  const kind = ["--platform=android", "--dev=false", "--minify=false", "--entry-file=index.ts"];
  const output = ["--bundle-output", join(PHONE_FOLDER, "app.js"), "--assets-dest", PHONE_FOLDER];
  const [manifest] = await Promise.all([
    runExpo("app", "config", "--json", "--type", "public"),
    runExpo("app", "export:embed", ...kind, ...output),
  ]);
  // Written last, after both commands have succeeded. As the folder was emptied first, this file
  // tells `setup` that an earlier build was completed.
  writeFileSync(join(PHONE_FOLDER, "manifest.json"), manifest);
}

/** Builds the app for Android, starts the server that runs it, and creates the page that acts as the phone's screen. */
export async function setup(): Promise<() => void> {
  findChromium();
  ensurePhoneFont();
  rmSync(FAILURES_FOLDER, { recursive: true, force: true });
  // Any non-empty value counts, even `0`. Without a completed build in the folder, the app is
  // built anyway.
  if (!process.env.E2E_REUSE || !existsSync(join(PHONE_FOLDER, "manifest.json"))) {
    await buildAndroidApp();
  }
  const { port, close } = await startPhoneServer(PHONE_FOLDER);
  const entry = join(import.meta.dirname, "page/index.ts");
  await build({ entryPoints: [entry], bundle: true, outfile: join(PHONE_FOLDER, "page.js") });
  writeFileSync(
    join(PHONE_FOLDER, "index.html"),
    `<!doctype html><title>Phone</title><style>${STYLE}</style><body data-port="${port}"><script src="/page.js"></script>`,
  );
  return close;
}

/**
 * Removes the browser's own margins, borders and flow layout, so that elements don't push each
 * other around.
 */
const STYLE = `
@keyframes endless { to { outline-color: transparent } }
html { overflow: hidden }
body { position: fixed; inset: 0; overflow: clip; margin: 0; font: 14px Roboto; font-kerning: none; text-rendering: geometricPrecision; -webkit-user-select: none; user-select: none }
body div, body svg, body img, body input, body textarea { position: absolute; box-sizing: border-box; margin: 0; padding: 0; border: 0 solid; background: none; font: inherit; outline: 0 }
body textarea { resize: none }
::placeholder { color: var(--hint, #8888) }
body div { white-space: pre-wrap; overflow-wrap: anywhere }
`;
