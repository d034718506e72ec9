export { MdAuthLayout } from "./MdAuthLayout";
export { AuthKind, ProviderButtons } from "./ProviderButtons";
export { useAuthVariantPress } from "./useAuthVariantPress";
export type { WelcomeNavigationProps } from "./WelcomeNavigationProps";
