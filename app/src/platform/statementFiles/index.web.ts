import type { StatementFiles } from "core";
import { download } from "../browser/download";

/** Milliseconds to wait for the server to send a statement. */
const MAX_WAIT = 30_000;

async function fetchFile(address: string, fileName: string): Promise<File> {
  const response = await fetch(address, { signal: AbortSignal.timeout(MAX_WAIT) });
  if (!response.ok) {
    throw new Error(`The server answered with status ${response.status}`);
  }
  return new File([await response.blob()], fileName, { type: "application/pdf" });
}

export const statementFiles: StatementFiles = {
  download: async (address, fileName) => download(await fetchFile(address, fileName)),

  async share(address, fileName, isStillWanted) {
    const file = await fetchFile(address, fileName);
    if (!(await isStillWanted())) {
      return;
    }
    const data = { files: [file] };
    try {
      if (!navigator.canShare?.(data)) {
        throw new Error("This browser cannot share files");
      }
      await navigator.share(data);
    } catch (thrown) {
      // Download the file if the browser can't share it, but not if the user has closed the browser's share dialog.
      if (!(thrown instanceof DOMException && thrown.name === "AbortError")) {
        download(file);
      }
    }
  },

  async open(file) {
    window.open(file, "_blank");
  },
};
