export { MdAuthLayout } from "./MdAuthLayout";
export { OAuthVariant } from "./OAuthVariant";
export { AuthKind, ProviderButtons } from "./ProviderButtons";
export { useAuthVariantPress } from "./useAuthVariantPress";
