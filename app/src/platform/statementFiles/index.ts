import type { StatementFiles } from "core";
import { DownloadTask, File, Paths } from "expo-file-system";
import { startActivityAsync } from "expo-intent-launcher";
import { shareAsync } from "expo-sharing";

const PDF = "application/pdf";
/** The Android flag that allows the PDF viewer to read the file. */
const GRANT_READ = 1;

/** Downloads a statement, and returns the URI of the file. Rejects if the server answers with an error status. */
async function fetchFile(address: string, fileName: string): Promise<string> {
  const file = new File(Paths.document, "reports", fileName);
  // Use `DownloadTask`, because the library's other download method only waits ten seconds for the server to answer.
  // That isn't enough for a long statement.
  await new DownloadTask(address, file).downloadAsync();
  return file.uri;
}

export const statementFiles: StatementFiles = {
  download: fetchFile,

  async share(address, fileName, isStillWanted) {
    const file = await fetchFile(address, fileName);
    if (await isStillWanted()) {
      await shareAsync(file, { mimeType: PDF, UTI: "com.adobe.pdf" });
    }
  },

  async open(file) {
    await startActivityAsync("android.intent.action.VIEW", {
      data: new File(file).contentUri,
      type: PDF,
      flags: GRANT_READ,
    });
  },
};
