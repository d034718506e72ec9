export * from "./MdAuthLayout";
export * from "./OAuthVariant";
export * from "./ProviderButtons";
export * from "./useAuthVariantPress";
