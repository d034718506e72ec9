/*
 * Saves files as downloads, and reads, measures and releases files by their URLs.
 */
import type { Device } from "common";
import { download } from "../browser/download";

export const files: Device["files"] = {
  cacheDirectory: "",
  documentDirectory: "",
  async save(content, fileName, mimeType) {
    URL.revokeObjectURL(download(new File([content], fileName, { type: mimeType })));
  },
  async readBase64(uri) {
    const reader = new FileReader();
    reader.readAsDataURL(await (await fetch(uri)).blob());
    // The handlers may be set after reading has started, because the reader's events only fire
    // later.
    await new Promise((resolve, reject) => {
      reader.onload = resolve;
      reader.onerror = reject;
    });
    // Removes the start of the data URL: "data:image/jpeg;base64,/9j/" becomes "/9j/".
    return String(reader.result).replace(/^.*,/, "");
  },
  getSize: async (uri) => (await (await fetch(uri)).blob()).size,
  delete: (uri) => URL.revokeObjectURL(uri),
};
