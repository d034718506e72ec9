import { execFileSync } from "node:child_process";
import { existsSync } from "node:fs";

/** Installs a package if you are root on Debian. Otherwise, this is a no-op. */
export function installDebianPackage(name: string): void {
  if (process.getuid?.() === 0 && existsSync("/usr/bin/apt-get")) {
    const options = { stdio: "inherit", env: { ...process.env, DEBIAN_FRONTEND: "noninteractive" } } as const;
    execFileSync("apt-get", ["update", "-q"], options);
    // Wait for the lock, because a new machine may still be installing other packages.
    execFileSync("apt-get", ["install", "-qy", "-o", "DPkg::Lock::Timeout=600", name], options);
  }
}
