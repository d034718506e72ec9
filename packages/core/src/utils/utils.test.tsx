/*
 * Covers the shortening of amounts, the wait for the keyboard, the browser's storage and the links
 * to help pages.
 */
import { flushSync } from "react-dom";
import { createRoot } from "react-dom/client";
import { Keyboard } from "react-native";
import { expect, it, vi } from "vitest";
import {
  browserStorage,
  DeviceKeyValueStore,
  getAddIpFaqLink,
  useBalanceCryptoValue,
  useKeyboardDismiss,
} from ".";

// At most 8 decimals remain, and fewer after a long whole part: 14 digits leave room for one, 15
// for none. The rest is cut, not rounded, so .567 becomes .5.
it.each([
  ["123456789012345.5", "123456789012345"],
  ["12345678901234.567", "12345678901234.5"],
  ["0.123456789", "0.12345678"],
  [0, "0"],
])("fits the amount %s into a narrow place as %s", (value, text) => {
  expect(useBalanceCryptoValue(value, 8)).toBe(text);
});

it("waits for an open keyboard to be gone", () => {
  let press = (_key: string) => {};
  const callback = vi.fn();
  function Button() {
    press = useKeyboardDismiss(callback);
    return null;
  }
  // flushSync renders before it returns, so press is already the hook's function on the next line.
  flushSync(() => createRoot(document.createElement("div")).render(<Button />));
  press("closed");
  expect(callback).toHaveBeenLastCalledWith("closed");

  let hide = () => {};
  const remove = vi.fn();
  vi.spyOn(Keyboard, "isVisible").mockReturnValue(true);
  // Holds on to the listener, so that the test decides when the keyboard is gone.
  vi.spyOn(Keyboard, "addListener").mockImplementation((_event, listener) => {
    hide = listener as () => void;
    return { remove } as never;
  });
  const dismiss = vi.spyOn(Keyboard, "dismiss").mockReturnValue();
  press("open");
  // The one call is still that for "closed": the keyboard has been asked to go, but "open" waits
  // for hide.
  expect([callback.mock.calls.length, dismiss.mock.calls.length]).toEqual([1, 1]);
  hide();
  expect(callback).toHaveBeenLastCalledWith("open");
  expect(remove).toHaveBeenCalledOnce();
});

it("keeps texts in the browser", async () => {
  const store = new DeviceKeyValueStore({ errorRepository: { create: (fields) => fields } }, browserStorage);
  await store.set("a", "1");
  expect(await store.get("a")).toEqual({ success: true, right: "1" });
  await store.delete("a");
  // A missing key is a success without a value, not an error.
  expect(await store.get("a")).toEqual({ success: true, right: undefined });
});

it("explains each list of IP addresses on a page of its own", () => {
  expect(getAddIpFaqLink("white")).toMatch(
    /^https:\/\/.+\/faq\/how-to-add-an-ip-address-to-the-allowed-ips-list\/$/,
  );
  expect(getAddIpFaqLink("black")).toContain("blocked-ips-list");
});
