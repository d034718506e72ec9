export { isMeantForAnother, LONGEST_DOUBLE_PRESS, noteTouch, wasJustTouched } from "./doublePress";
export { Pressable } from "./Pressable";
export type { PressableProps } from "./PressableProps";
export { TouchableHighlight, TouchableOpacity, TouchableWithoutFeedback } from "./Touchables";
