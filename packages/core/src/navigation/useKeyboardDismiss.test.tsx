/*
 * Tests the hook against a simulated keyboard, because no real one opens here. `renderButton`
 * mounts a component that uses the hook and hands out its function, and `openKeyboard` replaces
 * the methods of `Keyboard`. Until `openKeyboard` is called, the keyboard counts as closed, so the
 * order of these calls matters.
 */
import { render } from "common/testing";
import { Keyboard } from "react-native";
import { expect, it, vi } from "vitest";
import { useKeyboardDismiss } from "./useKeyboardDismiss";

function openKeyboard() {
  const listeners = new Set<() => void>();
  vi.spyOn(Keyboard, "isVisible").mockReturnValue(true);
  vi.spyOn(Keyboard, "addListener").mockImplementation((_event, listener) => {
    listeners.add(listener as () => void);
    return { remove: () => listeners.delete(listener as () => void) } as never;
  });
  // Does nothing, so the keyboard keeps closing until the test calls `hide`.
  const dismiss = vi.spyOn(Keyboard, "dismiss").mockReturnValue();
  return {
    dismiss,
    listeners,
    hide() {
      // The hook's listener removes itself while this loop runs, which a `Set` allows.
      for (const listener of listeners) {
        listener();
      }
    },
  };
}

function renderButton() {
  let press = (_key: string) => {};
  const callback = vi.fn();
  function Button() {
    press = useKeyboardDismiss(callback);
    return null;
  }
  const { rerender } = render(<Button />);
  // Rendering `null` unmounts the button, which runs the hook's cleanup.
  return { callback, press, leave: () => rerender(null) };
}

it("runs the callback only after the keyboard has closed, and only for the latest tap", () => {
  const { callback, press } = renderButton();
  press("closed");
  expect(callback).toHaveBeenLastCalledWith("closed");

  const { dismiss, listeners, hide } = openKeyboard();
  press("open");
  press("still closing");
  // The one call is from "closed". Both later taps asked the keyboard to close, but neither has
  // run the callback yet.
  expect([callback.mock.calls.length, dismiss.mock.calls.length]).toEqual([1, 2]);
  hide();
  expect(callback.mock.calls).toEqual([["closed"], ["still closing"]]);
  expect(listeners.size).toBe(0);
});

it("does not run the callback if the user leaves the screen while the keyboard closes", () => {
  const { callback, press, leave } = renderButton();
  const { hide } = openKeyboard();
  press("open");
  leave();
  hide();
  expect(callback).not.toHaveBeenCalled();
});
