import { render } from "common/testing";
import { Keyboard } from "react-native";
import { expect, it, vi } from "vitest";
import { useKeyboardDismiss } from "./useKeyboardDismiss";

it("waits for an open keyboard to be gone", () => {
  let press = (_key: string) => {};
  const callback = vi.fn();
  function Button() {
    press = useKeyboardDismiss(callback);
    return null;
  }
  render(<Button />);
  press("closed");
  expect(callback).toHaveBeenLastCalledWith("closed");

  let hide = () => {};
  const remove = vi.fn();
  vi.spyOn(Keyboard, "isVisible").mockReturnValue(true);
  vi.spyOn(Keyboard, "addListener").mockImplementation((_event, listener) => {
    hide = listener as () => void;
    return { remove } as never;
  });
  const dismiss = vi.spyOn(Keyboard, "dismiss").mockReturnValue();
  press("open");
  expect([callback.mock.calls.length, dismiss.mock.calls.length]).toEqual([1, 1]);
  hide();
  expect(callback).toHaveBeenLastCalledWith("open");
  expect(remove).toHaveBeenCalledOnce();
});
