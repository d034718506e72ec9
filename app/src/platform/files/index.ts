import { type Device, randomId, wrap } from "common";
import { Directory, File, Paths } from "expo-file-system";

export const files: Device["files"] = {
  cacheDirectory: Paths.cache.uri,
  documentDirectory: Paths.document.uri,
  /** The user says where. */
  async save(content, fileName, mimeType) {
    const directory = await Directory.pickDirectoryAsync();
    directory.createFile(fileName, mimeType).write(content);
  },
  /**
   * What lies in a cloud comes slowly. Until it is there, reading keeps the thread on which the encrypted storage waits as well.
   * Copying doesn't.
   */
  async readBase64(uri) {
    const file = new File(uri);
    const copy = new File(Paths.cache, randomId());
    try {
      const copied = await wrap(() => file.copy(copy));
      // Of what a cloud sends as a stream the copy is empty.
      return await (copied.success && copy.size ? copy : file).base64();
    } finally {
      files.delete(copy.uri);
    }
  },
  getSize: async (uri) => new File(uri).size ?? 0,
  delete(uri) {
    const file = new File(uri);
    // What bears "content:" is the user's own.
    if (uri.startsWith("file:") && file.exists) {
      file.delete();
    }
  },
};
