import type { Device } from "common";

export const files: Device["files"] = {
  cacheDirectory: "",
  documentDirectory: "",
  async save(content, fileName, mimeType) {
    const link = document.createElement("a");
    link.href = URL.createObjectURL(new Blob([content], { type: mimeType }));
    link.download = fileName;
    link.click();
    URL.revokeObjectURL(link.href);
  },
  async readBase64(uri) {
    const reader = new FileReader();
    reader.readAsDataURL(await (await fetch(uri)).blob());
    await new Promise((resolve, reject) => {
      reader.onload = resolve;
      reader.onerror = reject;
    });
    return String(reader.result).replace(/^.*,/, "");
  },
  getSize: async (uri) => (await (await fetch(uri)).blob()).size,
  delete: (uri) => URL.revokeObjectURL(uri),
};
