import type { ReactNode, Ref } from "react";
import type { StyleProp, View, ViewProps, ViewStyle } from "react-native";

export interface PressableProps extends Omit<ViewProps, "style"> {
  ref?: Ref<View>;
  children?: ReactNode;
  onPress?: () => void;
  onLongPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Given, it styles the pressable view, and `style` a view inside it. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Border and corners of the pressable view. */
  borderStyle?: StyleProp<ViewStyle>;
  /** The view dims to this opacity while pressed; 0 leaves it as it is. */
  activeOpacity?: number;
  /** Laid over the view while it is pressed: the first colour given. */
  pressedColor?: string;
  rippleColor?: string;
  underlayColor?: string;
  /** Attributes "data-..." in the browser. */
  dataSet?: Record<string, string | undefined>;
}
