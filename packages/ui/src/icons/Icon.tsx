import { useTheme } from "common/views";
import { type ComponentType, memo } from "react";
import { type ColorValue, StyleSheet } from "react-native";
import type { SvgProps } from "react-native-svg";

/**
 * Icons don't accept these properties. Add them to the button around the icon, which has a label and enough space for a
 * finger.
 */
type PressHandler = "onPress" | "onPressIn" | "onPressOut" | "onLongPress";

export interface IconProps extends Omit<SvgProps, PressHandler> {
  /** Only used by icons with two colours. */
  secondColor?: ColorValue;
}

export type Icon = ComponentType<IconProps>;

/** In points, or relative to the parent, such as "100%". */
export type Length = number | string;

function toLength(value: unknown): Length | undefined {
  return typeof value === "number" || typeof value === "string" ? value : undefined;
}

/**
 * Returns the properties for the root element of a drawing. The caller's properties override the natural size and the
 * text colour.
 */
function useDrawingProps<P extends SvgProps>(props: P, width: Length, height: Length): P {
  const { palette } = useTheme();
  const { width: styleWidth, height: styleHeight, ...style } = StyleSheet.flatten(props.style) ?? {};
  return {
    // Hide icons without a label from screen readers, which should say what the control does, not what its icon shows.
    "aria-hidden": props.accessibilityLabel === undefined && props["aria-label"] === undefined,
    ...props,
    color: props.color ?? palette.textMain,
    width: props.width ?? toLength(styleWidth) ?? width,
    height: props.height ?? toLength(styleHeight) ?? height,
    style: { flexShrink: 0, ...style },
  };
}

/** Turns a drawing into an icon. `width` and `height` are its natural size. */
export function icon(Drawing: ComponentType<SvgProps>, width: Length = 22, height = width): Icon {
  return memo(function Icon({ secondColor, ...props }: IconProps) {
    return <Drawing {...useDrawingProps(props, width, height)} />;
  });
}

/** Like `icon`, for a drawing that also uses `secondColor`. */
export function createTwoColourIcon(Drawing: ComponentType<IconProps>, size: Length): Icon {
  return memo(function Icon(props: IconProps) {
    return <Drawing {...useDrawingProps(props, size, size)} />;
  });
}
