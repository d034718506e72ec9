import type { ReactNode, Ref } from "react";
import type { StyleProp, View, ViewProps, ViewStyle } from "react-native";

export interface PressableProps extends Omit<ViewProps, "style"> {
  ref?: Ref<View>;
  children?: ReactNode;
  onPress?: () => void;
  onLongPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The style of the pressable view itself. If this is set, `style` applies to a view inside it. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Border and corners of the pressable view. */
  borderStyle?: StyleProp<ViewStyle>;
  /** The view's opacity while it's pressed. 0 leaves it unchanged. */
  activeOpacity?: number;
  /**
   * The colour that covers the view while it's pressed. If this isn't set, `rippleColor` is used, and then
   * `underlayColor`.
   */
  pressedColor?: string;
  rippleColor?: string;
  underlayColor?: string;
  /** Rendered as "data-..." attributes in a browser. */
  dataSet?: Record<string, string | undefined>;
}
