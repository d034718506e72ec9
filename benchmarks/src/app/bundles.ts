import { execFile } from "node:child_process";
import { mkdtempSync, readdirSync, rmSync, statSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { promisify } from "node:util";

const ROOT = join(__dirname, "../../..");
const PROJECTS = {
  app: "app",
  emptyPage: "benchmarks/src/app/emptyPage",
  gallery: "e2e/gallery",
  withoutKit: "benchmarks/src/app/withoutKit",
};

/** A project as browsers get it. The folder is gone at the end of the run. */
export async function bundle(project: keyof typeof PROJECTS): Promise<string> {
  const folder = mkdtempSync(join(tmpdir(), `${project}-`));
  process.once("exit", () => rmSync(folder, { recursive: true, force: true }));
  await promisify(execFile)(
    join(ROOT, "node_modules/.bin/expo"),
    ["export", "--platform", "web", "--output-dir", folder],
    {
      cwd: join(ROOT, PROJECTS[project]),
      env: { ...process.env, NODE_ENV: "production", CI: "1", EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1" },
    },
  );
  return folder;
}

/** Bytes of the file that the page loads first, by far the largest. */
export function getFirstFileSize(folder: string): number {
  const scripts = join(folder, "_expo/static/js/web");
  return Math.max(...readdirSync(scripts).map((name) => statSync(join(scripts, name)).size));
}
