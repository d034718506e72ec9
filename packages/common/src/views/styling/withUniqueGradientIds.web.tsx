import { type ComponentType, createElement, useId, useLayoutEffect, useRef } from "react";

/**
 * Gives each rendered drawing its own ids. In a browser, ids are global to the page, but many drawings use the same
 * ones, such as "disc". Without this, a drawing would show the gradients of another drawing, and lose them when the
 * other drawing is hidden.
 */
export function withUniqueGradientIds<P extends object>(Drawing: ComponentType<P>): ComponentType<P> {
  return function UniqueGradientIds(props: P) {
    const prefix = `${useId()}-`;
    const ref = useRef<HTMLSpanElement>(null);
    useLayoutEffect(() => {
      if (ref.current?.querySelector("[id]")) {
        for (const element of ref.current.querySelectorAll("*")) {
          claimIds(element, prefix);
        }
      }
    });
    return (
      <span ref={ref} style={{ display: "contents" }}>
        {createElement(Drawing, props)}
      </span>
    );
  };
}

function claimIds(element: Element, prefix: string): void {
  if (element.id && !element.id.startsWith(prefix)) {
    element.id = prefix + element.id;
  }
  for (const { name, value } of element.attributes) {
    const claimed = name.endsWith("href")
      ? value.replace(/^#/, `#${prefix}`)
      : value.replace(/url\((["']?)#/g, `url($1#${prefix}`);
    if (claimed !== value && !value.includes(`#${prefix}`)) {
      element.setAttribute(name, claimed);
    }
  }
}
