export { MdAuthLayout } from "./MdAuthLayout";
export { AuthKind, ProviderButtons } from "./ProviderButtons";
export { useAuthVariantPress } from "./useAuthVariantPress";
export type { WelcomeGroupProps } from "./WelcomeGroupProps";
