import type { Device } from "common";
import { getDocumentAsync } from "expo-document-picker";
import { launchImageLibraryAsync, requestMediaLibraryPermissionsAsync } from "expo-image-picker";

export const picker: Device["picker"] = {
  async pickFile(mimeTypes) {
    const { assets } = await getDocumentAsync({
      type: [...mimeTypes],
      // Don't copy the document. Otherwise, the app would freeze while a document from cloud storage is being
      // downloaded.
      copyToCacheDirectory: false,
    });
    return assets?.[0];
  },

  async pickPhoto() {
    const { assets } = await launchImageLibraryAsync({
      mediaTypes: "images",
      allowsEditing: false,
      aspect: [4, 3],
      quality: 1,
    });
    const photo = assets?.[0];
    // Leave out the photo's size, because the system reports 0 if it doesn't know the size. The caller then reads the
    // size of the copied file instead.
    return photo && { uri: photo.uri, name: photo.fileName ?? undefined };
  },

  async requestPhotoPermission() {
    const { status, canAskAgain } = await requestMediaLibraryPermissionsAsync();
    return { status: `${status}`, canAskAgain };
  },
};
