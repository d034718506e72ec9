import { type DevicePermission, type PickedFile, provideDevice } from "common";

/** A device on which the user chooses that file. */
export function simulateFilePicker(file: PickedFile | undefined, storedSize = 0) {
  const device = {
    photoPermission: { status: "granted", canAskAgain: true } as DevicePermission,
    /** As base64. */
    content: "AAAA",
    /** The copies that the app threw away. */
    deleted: [] as string[],
  };
  provideDevice({
    files: {
      cacheDirectory: "",
      documentDirectory: "",
      save: async () => {},
      readBase64: async () => device.content,
      getSize: async () => storedSize,
      delete: (uri) => device.deleted.push(uri),
    },
    picker: {
      pickFile: async () => file,
      pickPhoto: async () => file,
      requestPhotoPermission: async () => device.photoPermission,
    },
  });
  return device;
}
