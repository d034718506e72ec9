import { execFileSync } from "node:child_process";
import { installPackage } from "./installPackage";

function hasRoboto(): boolean {
  return execFileSync("fc-list", ["Roboto"]).length > 0;
}

/** Sees to it that browsers draw texts as a phone does. Root on Debian gets the font installed. */
export function ensurePhoneFont(): void {
  if (!hasRoboto()) {
    installPackage("fonts-roboto");
  }
  if (!hasRoboto()) {
    throw new Error("The font Roboto is missing: on Debian it is the package fonts-roboto.");
  }
}
