import { useStrings } from "core";

/** Why the app needs what the user refused. */
export function useGetPermissionTexts(kind: "camera" | "gallery"): { title: string; text: string } {
  const strings = useStrings();
  return {
    title: strings[`deleteIdentityUploadedDocument.permissions.${kind}.title`],
    text: strings[`deleteIdentityUploadedDocument.permissions.${kind}.text`],
  };
}
