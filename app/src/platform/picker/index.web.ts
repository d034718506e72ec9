import { type Device, PermissionStatus, type PickedFile } from "common";

/** The browser's own window. */
function choose(accept: string): Promise<PickedFile | undefined> {
  const input = document.createElement("input");
  input.type = "file";
  input.accept = accept;
  return new Promise((resolve) => {
    input.onchange = () => {
      const file = input.files?.[0];
      resolve(
        file && { uri: URL.createObjectURL(file), name: file.name, mimeType: file.type, size: file.size },
      );
    };
    input.oncancel = () => resolve(undefined);
    input.click();
  });
}

export const picker: Device["picker"] = {
  pickFile: (mimeTypes) => choose(mimeTypes.join()),
  pickPhoto: () => choose("image/*"),
  requestPhotoPermission: async () => ({ status: PermissionStatus.GRANTED, canAskAgain: true }),
};
