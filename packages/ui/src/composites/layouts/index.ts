export * from "./SafeAreaFlatList";
export { type ExtraSpace, type Insets, SafeAreaInset } from "./SafeAreaInset";
export * from "./SafeAreaLayout";
export * from "./SafeAreaScrollView";
export * from "./SafeAreaSectionList";
