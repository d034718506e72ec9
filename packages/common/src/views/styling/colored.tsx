import { type ComponentType, createElement, type FunctionComponent, memo } from "react";

/** Gives a drawing a default colour, which callers can override. */
export function colored<P extends { color?: unknown }>(
  Drawing: ComponentType<P>,
  color: string,
): FunctionComponent<P> {
  return memo(function Colored(props: P) {
    return createElement(Drawing, { ...props, color: props.color ?? color });
  }) as FunctionComponent<P>;
}
