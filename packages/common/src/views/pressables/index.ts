export { isAccidentalDoublePress } from "./doublePress";
export { Pressable } from "./Pressable";
export type { PressableProps } from "./PressableProps";
export { TouchableHighlight, TouchableOpacity, TouchableWithoutFeedback } from "./Touchables";
