import type { Device } from "common";
import { getDocumentAsync } from "expo-document-picker";
import { launchImageLibraryAsync, requestMediaLibraryPermissionsAsync } from "expo-image-picker";

export const picker: Device["picker"] = {
  async pickFile(mimeTypes) {
    const { assets } = await getDocumentAsync({
      type: [...mimeTypes],
      // A copy would freeze the app until the cloud has sent the document.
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
    // Leave out `size`. If the system doesn't know it, it is 0, but the copy always has the right size.
    return photo && { uri: photo.uri, name: photo.fileName ?? undefined };
  },

  async requestPhotoPermission() {
    const { status, canAskAgain } = await requestMediaLibraryPermissionsAsync();
    return { status: `${status}`, canAskAgain };
  },
};
