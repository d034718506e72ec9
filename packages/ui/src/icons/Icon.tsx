import { useTheme } from "common/views";
import { type ComponentType, memo } from "react";
import { type ColorValue, StyleSheet } from "react-native";
import type { SvgProps } from "react-native-svg";

/** An icon is not pressed: the button around it is, which has a name and room for a finger. */
type PressHandler = "onPress" | "onPressIn" | "onPressOut" | "onLongPress";

export interface IconProps extends Omit<SvgProps, PressHandler> {
  /** Only the icons of two colours paint with it. */
  secondColor?: ColorValue;
}

export type Icon = ComponentType<IconProps>;

/** Pixels, or a share of the parent such as "100%". */
export type Length = number | string;

function toLength(value: unknown): Length | undefined {
  return typeof value === "number" || typeof value === "string" ? value : undefined;
}

/** What the root of a drawing gets: the caller's properties over the natural size and the colour of the texts. */
function useDrawingProps<P extends SvgProps>(props: P, width: Length, height: Length): P {
  const { palette } = useTheme();
  const { width: styleWidth, height: styleHeight, ...style } = StyleSheet.flatten(props.style) ?? {};
  return {
    // A screen reader says what the control does, not what its icon shows.
    "aria-hidden": props.accessibilityLabel === undefined && props["aria-label"] === undefined,
    ...props,
    color: props.color ?? palette.textMain,
    width: props.width ?? toLength(styleWidth) ?? width,
    height: props.height ?? toLength(styleHeight) ?? height,
    style: { flexShrink: 0, ...style },
  };
}

/** Makes an icon of a drawing. `width` and `height` are its natural size. */
export function icon(Drawing: ComponentType<SvgProps>, width: Length = 22, height = width): Icon {
  return memo(function Icon({ secondColor, ...props }: IconProps) {
    return <Drawing {...useDrawingProps(props, width, height)} />;
  });
}

/** As `icon`, for a drawing that also paints with `secondColor`. */
export function twoColourIcon(Drawing: ComponentType<IconProps>, size: Length): Icon {
  return memo(function Icon(props: IconProps) {
    return <Drawing {...useDrawingProps(props, size, size)} />;
  });
}
