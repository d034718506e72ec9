/*
 * Wraps a drawing so that it receives a style, a width and a height. A size prop wins, then the
 * size in the caller's style, then the default: with a default of 22, a style width of 30 gives
 * width 30 and height 22.
 */
import { type ComponentType, createElement, type FunctionComponent, memo, useMemo } from "react";
import { StyleSheet } from "react-native";

type Length = number | string;

interface Sizable {
  style?: unknown;
  width?: unknown;
  height?: unknown;
}

function isLength(value: unknown): value is Length {
  return typeof value === "number" || typeof value === "string";
}

/** Gives a drawing a default size, which callers can override with its style or props. */
export function sized<P extends Sizable>(
  Drawing: ComponentType<P>,
  width: number,
  height = width,
): FunctionComponent<P> {
  return memo(function Sized(props: P) {
    const style = useMemo(() => flatten(width, height, props.style), [props.style]);
    return createElement(Drawing, {
      ...props,
      style,
      width: props.width ?? (isLength(style.width) ? style.width : width),
      height: props.height ?? (isLength(style.height) ? style.height : height),
    });
  }) as FunctionComponent<P>;
}

/**
 * The defaults come first, so that the caller's style overwrites them.
 */
function flatten(width: number, height: number, style: unknown): Sizable {
  return StyleSheet.flatten([{ width, height }, style as object]) ?? {};
}
