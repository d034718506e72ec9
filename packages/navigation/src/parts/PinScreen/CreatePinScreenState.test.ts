/*
 * Drives `CreatePinScreenStateImpl` without rendering anything. Entries go in through `setPin`,
 * and fake timers then run the delay that follows a complete PIN. One test covers sequences of
 * complete entries, the other a correction and an unmount during the delay.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { CreatePinScreenStateImpl } from "./CreatePinScreenState";
import { DELAY_FOR_VISIBLE_FULL_PIN } from "./pinLengthAndLockout";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

// The differing 1235 also clears the first entry. The next 1235 therefore counts as a first entry,
// and only the one after it creates the PIN.
it.each([
  { entries: ["1234"], isConfirming: true, errorShown: false, created: [] },
  { entries: ["1234", "1234"], isConfirming: true, errorShown: false, created: ["1234"] },
  { entries: ["1234", "1235"], isConfirming: false, errorShown: true, created: [] },
  { entries: ["1234", "1235", "1"], isConfirming: false, errorShown: false, created: [] },
  { entries: ["1234", "1235", "1235"], isConfirming: true, errorShown: false, created: [] },
  { entries: ["1234", "1235", "1235", "1235"], isConfirming: true, errorShown: false, created: ["1235"] },
])(
  "creates a PIN only after the user has repeated it correctly: $entries",
  ({ entries, created, ...shown }) => {
    const state = new CreatePinScreenStateImpl({ onSuccess: vi.fn() });
    const onSuccess = vi.fn();
    // Replaces the callback from the constructor, so a PIN is recorded only if the state calls the
    // latest one.
    state.setProps({ onSuccess });
    const { getPin, setPin } = state;
    for (const entry of entries) {
      setPin(entry);
      expect(getPin()).toBe(entry);
      vi.advanceTimersByTime(DELAY_FOR_VISIBLE_FULL_PIN);
    }
    expect(onSuccess.mock.calls.flat()).toEqual(created);
    expect(state).toMatchObject(shown);
  },
);

it("waits a moment after the last digit, so that the user can still correct the PIN or close the screen", () => {
  const onSuccess = vi.fn();
  const state = new CreatePinScreenStateImpl({ onSuccess });
  state.setPin("1234");
  state.setPin("123");
  vi.runAllTimers();
  expect([state.getPin(), state.isConfirming]).toEqual(["123", false]);
  state.setPin("1234");
  vi.runAllTimers();
  state.setPin("1234");
  state.onUnmount();
  vi.runAllTimers();
  expect(onSuccess).not.toHaveBeenCalled();
});
