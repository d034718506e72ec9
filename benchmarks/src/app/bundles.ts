import { mkdtempSync, readdirSync, rmSync, statSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";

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
  const harness = await import("e2e/src/harness/buildApp");
  await harness.bundle(PROJECTS[project], folder);
  return folder;
}

/** Bytes of the file that the page loads first, by far the largest. */
export function getMainScriptSize(folder: string): number {
  const scripts = join(folder, "_expo/static/js/web");
  return Math.max(...readdirSync(scripts).map((name) => statSync(join(scripts, name)).size));
}
