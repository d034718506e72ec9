import { execFileSync } from "node:child_process";
import { existsSync } from "node:fs";

/** Installs a package for root on Debian. Elsewhere nothing happens. */
export function installPackage(name: string): void {
  if (process.getuid?.() === 0 && existsSync("/usr/bin/apt-get")) {
    const options = { stdio: "inherit", env: { ...process.env, DEBIAN_FRONTEND: "noninteractive" } } as const;
    execFileSync("apt-get", ["update", "-q"], options);
    // A new machine may still be installing something itself.
    execFileSync("apt-get", ["install", "-qy", "-o", "DPkg::Lock::Timeout=600", name], options);
  }
}
