import type { PaletteToken, PressableProps } from "common/views";
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import type { Icon } from "../../icons";

/** The values are names of palette tokens. */
export const TouchableListItemVariant = {
  Primary: "primary",
  Secondary: "info",
  Success: "success",
  Danger: "error",
} as const;
export type TouchableListItemVariant =
  (typeof TouchableListItemVariant)[keyof typeof TouchableListItemVariant];

export interface TouchableListItemProps
  extends Pick<
    PressableProps,
    | "accessibilityActions"
    | "accessibilityLabel"
    | "accessibilityRole"
    | "accessibilityState"
    | "dataSet"
    | "onAccessibilityAction"
    | "testID"
  > {
  children?: ReactNode;
  /** The colour that tints the row while it is pressed. */
  variant?: PaletteToken;
  onPress?: () => void;
  disabled?: boolean;
  disabledStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  bodyStyle?: StyleProp<ViewStyle>;
  /** Rendered at the right end of the row. */
  Icon?: Icon;
  iconColor?: string;
}
