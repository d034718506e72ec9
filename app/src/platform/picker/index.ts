import type { Device } from "common";
import { getDocumentAsync } from "expo-document-picker";
import { launchImageLibraryAsync, requestMediaLibraryPermissionsAsync } from "expo-image-picker";

export const picker: Device["picker"] = {
  async pickFile(mimeTypes) {
    const { assets } = await getDocumentAsync({ type: [...mimeTypes], copyToCacheDirectory: true });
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
    return photo && { uri: photo.uri, name: photo.fileName ?? undefined, size: photo.fileSize };
  },

  async requestPhotoPermission() {
    const { status, canAskAgain } = await requestMediaLibraryPermissionsAsync();
    return { status: `${status}`, canAskAgain };
  },
};
