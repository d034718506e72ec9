/*
 * Tests `Pressable` as a browser renders it: which view handles a press, when a second press
 * counts as accidental, and which attributes the props produce. Presses share one record of the
 * latest press, so their order, positions and times matter in the second test.
 */
import { Text } from "react-native";
import { expect, it, onTestFinished, vi } from "vitest";
import { render } from "../testing/render";
import { Pressable } from ".";

/**
 * The event has to bubble to reach React's listener, so it also passes through the outer pressable
 * view.
 */
const pressKey = (target: HTMLElement, key: string) =>
  target.dispatchEvent(new KeyboardEvent("keydown", { key, bubbles: true, cancelable: true }));

it("passes a click or key press only to the innermost pressable view", () => {
  const onPress = vi.fn();
  const { find } = render(
    <Pressable testID="card" onPress={() => onPress("card")}>
      <Pressable testID="button" onPress={() => onPress("button")}>
        <Text testID="title">Send</Text>
      </Pressable>
      <Pressable testID="off" disabled onPress={() => onPress("off")} />
    </Pressable>,
  );
  find("title").click();
  pressKey(find("button"), "Enter");
  pressKey(find("card"), " ");
  pressKey(find("card"), "a");
  // The disabled view ignores the click and also keeps it from the card around it.
  find("off").click();
  pressKey(find("off"), "Enter");
  expect(onPress.mock.calls).toEqual([["button"], ["button"], ["card"]]);
});

it("ignores a repeated press if another control has appeared in the same place", () => {
  vi.useFakeTimers({ now: 1_000_000 });
  onTestFinished(() => void vi.useRealTimers());
  const pressed: string[] = [];
  const { find } = render(
    ["wallet", "send"].map((name) => (
      <Pressable key={name} testID={name} onPress={() => pressed.push(name)} />
    )),
  );
  const press = (name: string, clientX: number) =>
    find(name).dispatchEvent(new MouseEvent("click", { clientX, clientY: 100, bubbles: true }));
  press("wallet", 50);
  press("wallet", 50);
  // Another control, only 5 points from the last press, so this is ignored. The next press is 95
  // points away and counts.
  press("send", 55);
  press("send", 150);
  expect(pressed).toEqual(["wallet", "wallet", "send"]);
  vi.advanceTimersByTime(500);
  press("wallet", 150);
  expect(pressed).toHaveLength(4);
  // Each ignored press restarts the 500 ms, so even the third, 900 ms after the accepted one, is
  // ignored.
  for (let count = 0; count < 3; count += 1) {
    vi.advanceTimersByTime(300);
    press("send", 150);
  }
  expect(pressed).toHaveLength(4);
  vi.advanceTimersByTime(500);
  press("send", 150);
  expect(pressed).toHaveLength(5);
});

it.each([
  [{}, { role: "button", tabindex: "0", "aria-disabled": null }],
  [{ disabled: true }, { "aria-disabled": "true", tabindex: "-1" }],
  [
    { accessibilityState: { selected: true, expanded: false } },
    { "aria-current": "true", "aria-expanded": "false" },
  ],
  [
    { accessibilityRole: "tab", accessibilityState: { selected: true }, accessibilityLabel: "Day" } as const,
    { role: "tab", "aria-selected": "true", "aria-label": "Day" },
  ],
  [{ accessibilityRole: "none" } as const, { role: "presentation", tabindex: "-1" }],
  [{ dataSet: { appButton: "x" } }, { "data-app-button": "x" }],
])("renders the accessibility attributes for the props %j", (props, attributes) => {
  const { find } = render(<Pressable testID="it" {...props} />);
  for (const [name, value] of Object.entries(attributes)) {
    // `trim` removes the space that the web version adds to the button role. Comparing the name,
    // too, makes a failure show which attribute differs.
    expect([name, find("it").getAttribute(name)?.trim() ?? null]).toEqual([name, value]);
  }
});
