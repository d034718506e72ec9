import { useStrings } from "core";

/** Returns texts that explain why the app needs the permission that the user has denied. */
export function useGetPermissionTexts(kind: "camera" | "gallery"): { title: string; text: string } {
  const strings = useStrings();
  return {
    title: strings[`deleteIdentityUploadedDocument.permissions.${kind}.title`],
    text: strings[`deleteIdentityUploadedDocument.permissions.${kind}.text`],
  };
}
