import type { Disposer } from "../../basics";

export function listenToWindowFocus(handler: (isFocused: boolean) => void): Disposer {
  // Services also run in Node, where there is no window.
  if (typeof window === "undefined") {
    return () => {};
  }
  const onFocus = () => handler(true);
  const onBlur = () => handler(false);
  window.addEventListener("focus", onFocus);
  window.addEventListener("blur", onBlur);
  return () => {
    window.removeEventListener("focus", onFocus);
    window.removeEventListener("blur", onBlur);
  };
}
