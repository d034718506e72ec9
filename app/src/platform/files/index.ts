import type { Device } from "common";
import { Directory, File, Paths } from "expo-file-system";

export const files: Device["files"] = {
  cacheDirectory: Paths.cache.uri,
  documentDirectory: Paths.document.uri,
  /** The user says where. */
  async save(content, fileName, mimeType) {
    const directory = await Directory.pickDirectoryAsync();
    directory.createFile(fileName, mimeType).write(content);
  },
  readBase64: (uri) => new File(uri).base64(),
  getSize: async (uri) => new File(uri).size ?? 0,
  delete(uri) {
    const file = new File(uri);
    // What bears "content:" is the user's own.
    if (uri.startsWith("file:") && file.exists) {
      file.delete();
    }
  },
};
