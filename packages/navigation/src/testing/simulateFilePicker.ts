import { type DevicePermission, type PickedFile, provideDeviceFeatures } from "common";

/** Simulates a device on which the user picks `file`, or cancels if it is `undefined`. */
export function simulateFilePicker(file: PickedFile | undefined, storedSize = 0) {
  const device = {
    photoPermission: { status: "granted", canAskAgain: true } as DevicePermission,
    /** The content of the file, encoded as base64. */
    content: "AAAA",
    /** The URIs of the temporary files that the app has deleted. */
    deleted: [] as string[],
  };
  provideDeviceFeatures({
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
