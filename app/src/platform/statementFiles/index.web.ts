import type { StatementFiles } from "core";

/** Milliseconds. */
const PATIENCE = 30_000;

async function fetchFile(address: string, fileName: string): Promise<File> {
  const response = await fetch(address, { signal: AbortSignal.timeout(PATIENCE) });
  if (!response.ok) {
    throw new Error(`The server answered ${response.status}`);
  }
  return new File([await response.blob()], fileName, { type: "application/pdf" });
}

/** Puts the file among the user's downloads. */
function save(file: File): string {
  const link = document.createElement("a");
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  return link.href;
}

export const statementFiles: StatementFiles = {
  download: async (address, fileName) => save(await fetchFile(address, fileName)),

  async share(address, fileName) {
    const file = await fetchFile(address, fileName);
    const data = { files: [file] };
    try {
      if (!navigator.canShare?.(data)) {
        throw new Error("This browser shares no files");
      }
      await navigator.share(data);
    } catch (thrown) {
      // Somebody who closes the browser's dialog has changed his mind.
      if (!(thrown instanceof DOMException && thrown.name === "AbortError")) {
        save(file);
      }
    }
  },

  async open(file) {
    window.open(file, "_blank");
  },
};
