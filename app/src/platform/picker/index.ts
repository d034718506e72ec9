import type { Device } from "common";
import { getDocumentAsync } from "expo-document-picker";
import { launchImageLibraryAsync, requestMediaLibraryPermissionsAsync } from "expo-image-picker";

export const picker: Device["picker"] = {
  async pickFile(mimeTypes) {
    const { assets } = await getDocumentAsync({
      type: [...mimeTypes],
      // The app would stand still until it has its copy, which a cloud may send slowly.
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
    // Of one whose size the system doesn't know it says that it is empty. The copy tells.
    return photo && { uri: photo.uri, name: photo.fileName ?? undefined };
  },

  async requestPhotoPermission() {
    const { status, canAskAgain } = await requestMediaLibraryPermissionsAsync();
    return { status: `${status}`, canAskAgain };
  },
};
