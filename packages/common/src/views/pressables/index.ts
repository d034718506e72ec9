export * from "./Pressable";
export type { PressableProps } from "./PressableProps";
export * from "./Touchables";
