import { readdirSync, statSync } from "node:fs";
import { join } from "node:path";

const PROJECTS = {
  app: "app",
  emptyPage: "benchmarks/src/app/emptyPage",
  gallery: "e2e/gallery",
  withoutUi: "benchmarks/src/app/withoutUi",
};

/** Builds a project for browsers, and returns the output folder. Overwrites the last build. */
export async function bundle(project: keyof typeof PROJECTS): Promise<string> {
  const folder = join(__dirname, "../../dist", project);
  const harness = await import("e2e/src/harness/buildApp");
  await harness.bundle(PROJECTS[project], folder);
  return folder;
}

/** Returns the size of the main script in bytes. The main script is by far the largest file. */
export function getMainScriptSize(folder: string): number {
  const scripts = join(folder, "_expo/static/js/web");
  return Math.max(...readdirSync(scripts).map((name) => statSync(join(scripts, name)).size));
}
