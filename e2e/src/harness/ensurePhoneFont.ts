import { execFileSync } from "node:child_process";
import { installDebianPackage } from "./installDebianPackage";

function hasRoboto(): boolean {
  return execFileSync("fc-list", ["Roboto"]).length > 0;
}

/** Makes sure that browsers render text in the same font as a phone. Installs the font if you are root on Debian. */
export function ensurePhoneFont(): void {
  if (!hasRoboto()) {
    installDebianPackage("fonts-roboto");
  }
  if (!hasRoboto()) {
    throw new Error("The font Roboto is missing. On Debian, install the package fonts-roboto.");
  }
}
