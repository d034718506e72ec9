/*
 * Tests PIN entry through the rendered page, from the events on the keys to the PIN, the error and
 * the messages. `open` renders an element with a test root and returns helpers that search the
 * page anew on each call. The first two tests use `Pad`, whose PIN lives in an observable box that
 * the test can read. The last one connects `useCheckPinContainer` to `PinScreen` and replaces only
 * the check itself and the success callback.
 */
import { type Either, error, NETWORK_ERROR, success } from "common";
import { createPinInvalidError, createPinNotSerError, type PinError } from "core";
import { createTestRoot } from "core/testing";
import { type IObservableValue, observable, runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { act, type ReactNode } from "react";
import { Button } from "ui";
import { expect, it, vi } from "vitest";
import { renderApp } from "../../testing/renderApp";
import { CheckPin, PinScreen, useCheckPinContainer, useCheckPinTexts } from ".";

async function open(element: ReactNode) {
  const app = await createTestRoot();
  const { page } = renderApp(app.root, element);
  return {
    ...app,
    getKey(name: string) {
      const keys = [...page.querySelectorAll<HTMLElement>("[data-press]")];
      // Digits are found by their text, and keys with an icon by their label, such as "Delete". If
      // several pads are open, the key of the first one in the document is returned.
      const key = keys.find(({ textContent, ariaLabel }) => textContent === name || ariaLabel === name);
      if (!key) {
        throw new Error(`The pad has no key ${name}`);
      }
      return key;
    },
    // Gives `undefined` if no error is shown, so it can be compared directly with an optional
    // `errorText`.
    readError: () => page.querySelector('[data-testid="pin_error_text"]')?.textContent,
    page,
  };
}

const Pad = observer(function Pad({ pin }: { pin: IObservableValue<string> }) {
  return (
    <CheckPin
      texts={useCheckPinTexts(true)}
      getPin={() => pin.get()}
      setPin={(next) => runInAction(() => pin.set(next))}
      getErrorShown={() => false}
    />
  );
});

it("accepts digits by touch, click and keyboard", async () => {
  const pins = [observable.box(""), observable.box("")] as const;
  const { getKey, page } = await open(pins.map((pin, index) => <Pad key={index} pin={pin} />));
  const [pin, coveringPin] = pins;
  // Button 0 is a touch or the main mouse button, and 2 is the right one, which must not enter a
  // digit.
  const touch = (button = 0) =>
    getKey("5").dispatchEvent(new MouseEvent("pointerdown", { bubbles: true, button }));
  const type = (key: string, init?: KeyboardEventInit) =>
    document.body.dispatchEvent(new KeyboardEvent("keydown", { key, bubbles: true, ...init }));

  act(() => getKey("1").click());
  act(() => void touch());
  expect(pin.get()).toBe("15");
  // This click belongs to the touch before it, which has already entered the 5. Counting both
  // would give "155".
  act(() => getKey("5").click());
  act(() => void touch(2));
  expect(pin.get()).toBe("15");
  expect(page.textContent).toContain("2 / 4");
  act(() => getKey("Delete").click());
  expect(pin.get()).toBe("1");

  // The second pad goes through 9, 98, 9, 97, 976 and 9765. The "x" is ignored, and so is the 4,
  // because the PIN is already full. The first pad keeps its "1", since only the pad that was
  // opened last listens to the keyboard.
  for (const key of ["9", "x", "8", "Backspace", "7", "6", "5", "4"]) {
    act(() => void type(key));
  }
  act(() => void type("Backspace", { ctrlKey: true }));
  expect([pin.get(), coveringPin.get()]).toEqual(["1", "9765"]);
});

it("ignores the second tap of a double tap if a digit key has appeared under the finger", async () => {
  const pin = observable.box("");
  const { getKey } = await open([<Button key="button" title="Start" />, <Pad key="pad" pin={pin} />]);
  const press = (name: string, event: string) =>
    act(
      () => void getKey(name).dispatchEvent(new MouseEvent(event, { bubbles: true, clientX: 9, clientY: 9 })),
    );
  // Both events have the same coordinates, like two quick taps on one spot. The first one hits the
  // button, so the second must not enter the 5.
  press("Start", "click");
  press("5", "pointerdown");
  expect(pin.get()).toBe("");
});

interface Check {
  pin: string;
  answer: Either<void, PinError | { kind: typeof NETWORK_ERROR }>;
  errorText?: string;
  messages?: string[];
}

// The two lockout cases depend on the clock of the test root standing at about 12:00 UTC. 11:59
// has then passed and gives the ordinary error, while 12:05 is still ahead and gives the text with
// 5 minutes.
it.each<Check>([
  { pin: "right", answer: success() },
  { pin: "wrong", answer: error(createPinInvalidError()), errorText: "Wrong PIN code" },
  {
    pin: "wrong, after an earlier lockout has ended",
    answer: error(createPinInvalidError("2025-01-15T11:59:00Z")),
    errorText: "Wrong PIN code",
  },
  {
    pin: "wrong, and no attempts are left",
    answer: error(createPinInvalidError("2025-01-15T12:05:00Z")),
    errorText: "Too many incorrect attempts! Try again in 5 minutes.",
  },
  { pin: "impossible to check", answer: error({ kind: NETWORK_ERROR }), errorText: "Wrong PIN code" },
  { pin: "no longer set", answer: error(createPinNotSerError()), messages: ["error.pinNotSet"] },
])(
  "checks a complete PIN and shows the result: the PIN is $pin",
  async ({ answer, errorText, messages = [] }) => {
    const validate = vi.fn(async () => answer);
    const onValid = vi.fn();
    const Host = observer(function Host() {
      const { getPinCode, setPinCode, ...container } = useCheckPinContainer(
        validate,
        onValid,
        useCheckPinTexts(true),
      );
      return (
        <PinScreen appVersion="" onCancel={vi.fn()} {...container} getPin={getPinCode} setPin={setPinCode} />
      );
    });
    const { root, getKey, readError, page, tick } = await open(<Host />);
    const press = (key: string) => act(() => getKey(key).click());
    ["1", "2", "3"].map(press);
    expect(validate).not.toHaveBeenCalled();
    press("4");
    // No time has been advanced yet, so the fourth digit alone must start the check.
    expect(validate).toHaveBeenCalledWith("1234");
    // Lets the promise of `validate` settle inside `act`, so that the page shows the answer before
    // it is read.
    await act(() => tick(0));
    expect(readError()).toBe(errorText);
    // The dots are empty after every answer, even a successful one, so the user can enter the PIN
    // again straight away.
    expect(page.textContent).toContain("0 / 4");
    expect(onValid.mock.calls).toEqual(answer.success ? [["1234"]] : []);
    expect(root.flashMessage.getMessages().map(({ title }) => title)).toEqual(messages);
    // The first digit of a new attempt has to remove the error of the previous one.
    press("1");
    expect(readError()).toBeUndefined();
  },
);
