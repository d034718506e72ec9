import { type Device, randomId, wrap } from "common";
import { Directory, File, Paths } from "expo-file-system";

export const files: Device["files"] = {
  cacheDirectory: Paths.cache.uri,
  documentDirectory: Paths.document.uri,
  /** Saves the file in a folder that the user chooses. */
  async save(content, fileName, mimeType) {
    const directory = await Directory.pickDirectoryAsync();
    directory.createFile(fileName, mimeType).write(content);
  },
  /**
   * Reads a copy of the document, because a document in cloud storage may take a while to download. Reading it directly
   * would block the thread that the encrypted storage also needs, but copying it doesn't.
   */
  async readBase64(uri) {
    const file = new File(uri);
    const copy = new File(Paths.cache, randomId());
    try {
      const copied = await wrap(() => file.copy(copy));
      // Read the document itself if it can't be copied. The copy is empty if cloud storage only streams the document.
      return await (copied.success && copy.size ? copy : file).base64();
    } finally {
      files.delete(copy.uri);
    }
  },
  getSize: async (uri) => new File(uri).size ?? 0,
  delete(uri) {
    const file = new File(uri);
    // Only delete the app's copies. URIs with the scheme "content:" belong to the user's own documents.
    if (uri.startsWith("file:") && file.exists) {
      file.delete();
    }
  },
};
