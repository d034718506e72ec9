export { AboveKeyboard } from "./AboveKeyboard";
export { ContentLayout } from "./ContentLayout";
export { KeyboardProvider, KeyboardSpacer } from "./onScreenKeyboard";
export { SafeAreaFlatList, type SafeAreaFlatListProps } from "./SafeAreaFlatList";
export { type ExtraSpace, type Insets, SafeAreaInset } from "./SafeAreaInset";
export { SafeAreaLayout } from "./SafeAreaLayout";
export { SafeAreaScrollView, type SafeAreaScrollViewProps } from "./SafeAreaScrollView";
export { SafeAreaSectionList } from "./SafeAreaSectionList";
