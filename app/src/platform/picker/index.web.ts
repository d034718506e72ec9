import { type Device, PermissionStatus, type PickedFile } from "common";

/** Opens the browser's file dialog. */
function choose(accept: string): Promise<PickedFile | undefined> {
  const input = document.createElement("input");
  input.type = "file";
  input.accept = accept;
  input.hidden = true;
  // Add the element to the page. Otherwise, the browser may discard it before the user has chosen a file.
  document.body.append(input);
  return new Promise((resolve) => {
    input.onchange = () => {
      const file = input.files?.[0];
      input.remove();
      resolve(
        file && { uri: URL.createObjectURL(file), name: file.name, mimeType: file.type, size: file.size },
      );
    };
    input.oncancel = () => {
      input.remove();
      resolve(undefined);
    };
    input.click();
  });
}

export const picker: Device["picker"] = {
  pickFile: (mimeTypes) => choose(mimeTypes.join()),
  pickPhoto: () => choose("image/*"),
  requestPhotoPermission: async () => ({ status: PermissionStatus.GRANTED, canAskAgain: true }),
};
