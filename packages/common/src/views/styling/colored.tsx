import { type ComponentType, createElement, type FunctionComponent, memo } from "react";

/** The drawing in a colour of its own, which the caller may still change. */
export function colored<P extends { color?: unknown }>(
  Drawing: ComponentType<P>,
  color: string,
): FunctionComponent<P> {
  return memo(function Colored(props: P) {
    return createElement(Drawing, { ...props, color: props.color ?? color });
  }) as FunctionComponent<P>;
}
