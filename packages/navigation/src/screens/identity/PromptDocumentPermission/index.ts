export { PromptDocumentPermissionBinding } from "./PromptDocumentPermissionBinding";
export { useGetPermissionTexts } from "./useGetPermissionTexts";
