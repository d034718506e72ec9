import type { StatementFiles } from "core";
import { Directory, File, Paths } from "expo-file-system";
import { shareAsync } from "expo-sharing";

async function fetchFile(address: string, fileName: string): Promise<string> {
  const directory = new Directory(Paths.document, "reports");
  directory.create({ intermediates: true, idempotent: true });
  const file = await File.downloadFileAsync(address, new File(directory, fileName), { idempotent: true });
  return file.uri;
}

const share = (file: string) => shareAsync(file, { mimeType: "application/pdf", UTI: "com.adobe.pdf" });

export const statementFiles: StatementFiles = {
  download: fetchFile,
  share: async (address, fileName) => share(await fetchFile(address, fileName)),
  open: share,
};
