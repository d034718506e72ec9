export * from "./RootScreenHeader";
