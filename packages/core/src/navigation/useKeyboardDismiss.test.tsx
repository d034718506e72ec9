import { render } from "common/testing";
import { Keyboard } from "react-native";
import { expect, it, vi } from "vitest";
import { useKeyboardDismiss } from "./useKeyboardDismiss";

it("waits until an open keyboard has closed, and then only runs the latest call", () => {
  let press = (_key: string) => {};
  const callback = vi.fn();
  function Button() {
    press = useKeyboardDismiss(callback);
    return null;
  }
  render(<Button />);
  press("closed");
  expect(callback).toHaveBeenLastCalledWith("closed");

  const hiding = new Set<() => void>();
  vi.spyOn(Keyboard, "isVisible").mockReturnValue(true);
  vi.spyOn(Keyboard, "addListener").mockImplementation((_event, listener) => {
    hiding.add(listener as () => void);
    return { remove: () => hiding.delete(listener as () => void) } as never;
  });
  const dismiss = vi.spyOn(Keyboard, "dismiss").mockReturnValue();
  press("open");
  press("still closing");
  expect([callback.mock.calls.length, dismiss.mock.calls.length]).toEqual([1, 2]);
  for (const hide of hiding) {
    hide();
  }
  expect(callback.mock.calls).toEqual([["closed"], ["still closing"]]);
  expect(hiding.size).toBe(0);
});
