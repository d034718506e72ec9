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
   * Copies the document and reads the copy. A document in cloud storage may take a while to download, and reading it
   * directly would block the thread that the encrypted storage also needs. Copying it doesn't block that thread.
   */
  async readBase64(uri) {
    const file = new File(uri);
    const copy = new File(Paths.cache, randomId());
    try {
      const copied = await wrap(() => file.copy(copy));
      // Read the original if it couldn't be copied, or if the copy is empty because the cloud storage only streams the
      // document.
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
