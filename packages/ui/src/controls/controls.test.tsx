/*
 * Renders the shared controls into a DOM with a fresh root for each test and checks what users and
 * screen readers get from them. Most steps go through `renderWithRoot`: `find` looks elements up
 * by test ID, `type` fills in a field, and `rerender` swaps the props while the control keeps its
 * state. The assertions read ARIA attributes, data attributes, computed styles and focus, so
 * renaming one of those in a control breaks tests here. Changes of state from outside React run
 * inside `act`, so that the new render is finished before the next assertion.
 */
import { createTestRoot } from "core/testing";
import { observable, runInAction } from "mobx";
import { act, useState } from "react";
import { expect, it, vi } from "vitest";
import { renderWithRoot } from "../testing";
import { IsCoveredContext } from "../theme";
import {
  Button,
  ButtonColor,
  ButtonVariant,
  DecimalInput,
  ErrorMarkdown,
  FormError,
  InfoBlock,
  InitialFocusContext,
  type InitialFocusRef,
  Input,
  ListItemWithUnderline,
  Markdown,
  Qr,
  SearchHeader,
  Switch,
} from ".";

it("ignores presses on a button while the button is loading", async () => {
  const { root } = await createTestRoot();
  const onPress = vi.fn();
  const render = (isLoading: boolean) => (
    <Button
      testID="send"
      title="Send"
      variant={ButtonVariant.Primary}
      color={ButtonColor.Error}
      isLoading={isLoading}
      onPress={onPress}
    />
  );
  const { find, rerender } = renderWithRoot(root, render(true));
  find("send").click();
  expect(onPress).not.toHaveBeenCalled();
  expect(find("send").getAttribute("aria-busy")).toBe("true");
  expect(find("send").getAttribute("aria-label")).toBe("Send");
  // The attribute joins the names of the variant and the colour, not their palette values.
  expect(find("send").dataset.appButton).toBe("button-Primary-color-Error");
  rerender(render(false));
  find("send").click();
  // The mock is never reset, so exactly one call also proves that the press during loading wasn't
  // kept and delivered later.
  expect(onPress).toHaveBeenCalledOnce();
});

it("tints a button with its `rippleColor` while the user presses it", async () => {
  const { root } = await createTestRoot();
  const { find } = renderWithRoot(root, <Button testID="send" title="Send" rippleColor="#123456" />);
  expect(find("send").dataset.press).toContain("#123456");
});

it.each(["light", "dark"] as const)("shows notices with enough contrast in the %s theme", async (theme) => {
  const { root } = await createTestRoot();
  await root.appearance.setThemeMode(theme);
  // The 0.05 is the offset from the WCAG contrast formula. It limits the ratio of white to black
  // to 1.05 / 0.05 = 21.
  const getLuminance = (colour: string) => root.appearance.theme.chroma(colour).luminance() + 0.05;
  for (const kind of ["info", "warning", "success", "danger"] as const) {
    const { page } = renderWithRoot(root, <InfoBlock kind={kind} text="Read me" />);
    const [notice] = page.children;
    const text = notice?.lastElementChild;
    const shades = [
      getLuminance(notice ? getComputedStyle(notice).backgroundColor : ""),
      getLuminance(text ? getComputedStyle(text).color : ""),
    ];
    // Dividing the lighter shade by the darker one works for light text on dark notices and the
    // other way round. WCAG asks for at least 4.5 for normal text. Passing `kind` as the message
    // shows which notice failed.
    expect(Math.max(...shades) / Math.min(...shades), kind).toBeGreaterThanOrEqual(4.5);
  }
});

it("moves a pressed switch only after its parent has changed the state", async () => {
  const { root } = await createTestRoot();
  const isOn = observable.box(false);
  const onChange = vi.fn();
  const { find, rerender } = renderWithRoot(
    root,
    <Switch testID="it" accessibilityLabel="It" getIsActive={() => isOn.get()} onChange={onChange} />,
  );
  // The mock leaves `isOn` alone, so the switch reports the old state, false, and has to stay off.
  // It moves only when the box changes below.
  find("it").click();
  expect(onChange).toHaveBeenLastCalledWith(false);
  expect(find("it").getAttribute("aria-checked")).toBe("false");
  act(() => runInAction(() => isOn.set(true)));
  expect(find("it").getAttribute("aria-checked")).toBe("true");

  // Without `getIsActive` and `active` there is no state, so the press reports the fallback, true.
  // Without `onChange`, the press goes to `onPress`.
  rerender(<Switch testID="it" accessibilityLabel="It" onPress={onChange} />);
  find("it").click();
  expect(onChange).toHaveBeenLastCalledWith(true);
});

it("doesn't press a settings row when the user presses the switch in that row", async () => {
  const { root } = await createTestRoot();
  const onPress = vi.fn();
  const onToggle = vi.fn();
  const { page, find } = renderWithRoot(
    root,
    <>
      <ListItemWithUnderline testID="telegram" title="Telegram" selected onPress={onPress} />
      <ListItemWithUnderline
        title="Push"
        selected
        switched
        getIsActive={() => true}
        {...{ onToggle, onPress }}
      />
      <ListItemWithUnderline testID="off" title="Off" disabled onPress={onPress} />
    </>,
  );
  expect(find("telegram_enabled")).toBeTruthy();
  // The "Push" row has no test ID, and its missing ID must not turn into a bare `_enabled` on the
  // mark.
  expect(page.querySelector('[data-testid="_enabled"]')).toBeNull();
  page.querySelector<HTMLElement>('[role="switch"][aria-label="Push"]')?.click();
  find("off").click();
  // The value is true because `getIsActive` returns true and the switch reports the state before
  // the press.
  expect(onToggle).toHaveBeenCalledExactlyOnceWith(true);
  // The three rows share this mock, so it covers both the switch inside a row and the disabled
  // row.
  expect(onPress).not.toHaveBeenCalled();
});

it("cleans up typed amounts, but doesn't shorten 5.0 to 5", async () => {
  const { root } = await createTestRoot();
  const reported: (string | undefined)[] = [];
  // `Form` replaces this function on each render, which lets the test change the value from
  // outside, as a parent would.
  let setValue = (_value: string | undefined) => {};
  function Form() {
    const [value, set] = useState<string | undefined>("5");
    setValue = set;
    return (
      <DecimalInput
        testID="amount"
        value={value}
        fractionDigits={3}
        onChangeDecimal={(next) => {
          reported.push(next);
          set(next);
        }}
      />
    );
  }
  const { find, type } = renderWithRoot(root, <Form />);
  const field = find("amount") as HTMLInputElement;
  const read = (text: string) => {
    type("amount", text);
    return field.value;
  };
  // The entries are typed in this order into the same field, so a rejected one shows the text
  // before it: "1e5" leaves "1234.5". A comma counts as the decimal separator in "12,3456", which
  // is cut to three digits, but as a thousands separator in "1,234.5". A separator at the end
  // stays, so that the user can go on typing.
  expect(
    ["5.0", "12,", "12,3456", "12.345,", "1,234.5", "1e5", "1234.", ".", "\u06f5\u066b\u0662"].map(read),
  ).toEqual(["5.0", "12,", "12.345", "12.345", "1234.5", "1234.5", "1234.", ".", "5.2"]);
  // Nine entries lead to only six reports, because an entry that doesn't change the amount isn't
  // reported. For example, "12.345" appears once although two entries in a row end up as that
  // number.
  expect(reported).toEqual([undefined, "12.345", "1234.5", "1234", undefined, "5.2"]);
  // A value set by the parent is cut too, not rounded, which would give 0.124.
  act(() => setValue("0.1239"));
  expect(field.value).toBe("0.123");
  act(() => setValue(undefined));
  expect(field.value).toBe("");
});

it("reports the right amount if the user types and deletes a digit while the phone is busy", async () => {
  const { root } = await createTestRoot();
  function Form() {
    const [value, setValue] = useState<string | undefined>("1");
    // React doesn't re-render during a press. This simulates a busy phone, which reports several changes at once,
    // without a re-render between them.
    const onPress = () => {
      // `type` is assigned further down, but this runs only on a press, after the first render.
      // When "1" arrives, the `value` property is still "1" from the last render. A field that
      // compared the text with this property alone would see no change and leave the parent at
      // "12".
      type("amount", "12");
      type("amount", "1");
    };
    return (
      <>
        <Button testID="send" title={`Send ${value}`} onPress={onPress} />
        <DecimalInput testID="amount" value={value} onChangeDecimal={setValue} />
      </>
    );
  }
  const { find, type } = renderWithRoot(root, <Form />);
  act(() => find("send").click());
  expect(find("send").textContent).toBe("Send 1");
});

it("focuses a field only after the sign-in that covers the field has closed", async () => {
  const { root } = await createTestRoot();
  const render = (isCovered: boolean) => (
    <IsCoveredContext value={isCovered}>
      <Input autoFocus testID="name" />
    </IsCoveredContext>
  );
  const { find, rerender } = renderWithRoot(root, render(true));
  // While the field is covered, it is read-only and has no focus, even with `autoFocus`. The
  // rerender changes nothing but the context, so the focus has to follow from that.
  expect((find("name") as HTMLInputElement).readOnly).toBe(true);
  expect(document.activeElement).not.toBe(find("name"));
  rerender(render(false));
  expect((find("name") as HTMLInputElement).readOnly).toBe(false);
  expect(document.activeElement).toBe(find("name"));
});

it("empties the search field when the search is reset", async () => {
  const { root } = await createTestRoot();
  const render = (search?: string) => (
    <SearchHeader testID="search" value={search} onValueChange={() => {}} />
  );
  const { find, rerender } = renderWithRoot(root, render("eth"));
  // This passes undefined instead of an empty string, and the field must not keep "eth".
  rerender(render());
  expect((find("search") as HTMLInputElement).value).toBe("");
});

it("renders Markdown with pressable links, and lets the caller render headings in its own way", async () => {
  const { root } = await createTestRoot();
  const onLinkPress = vi.fn();
  // Records the warning about the list and keeps it out of the test output.
  const warn = vi.spyOn(console, "warn").mockReturnValue();
  const { page } = renderWithRoot(
    root,
    <Markdown
      text={"Fees &amp; limits: [read **more**](X)\n\n- a list\n\n# Title"}
      onLinkPress={onLinkPress}
      overridden={{ rules: { heading: (position) => <b>{position}</b> } }}
    />,
  );
  // The list adds no text, and the entity is decoded. The 4 is the position that the overriding
  // rule gets for the heading. It replaces "Title" because the rule renders nothing else.
  expect(page.textContent).toMatch(/^Fees & limits: read more\s*4$/);
  expect(warn).toHaveBeenCalledExactlyOnceWith("list type is not supported yet");
  page.querySelector<HTMLElement>('[role="link"]')?.click();
  expect(onLinkPress).toHaveBeenCalledExactlyOnceWith("X");
});

it.each([FormError, ErrorMarkdown])(
  "makes screen readers announce even the first error that appears in a form",
  async (Message) => {
    const { root } = await createTestRoot();
    const { page, rerender } = renderWithRoot(root, <Message>{undefined}</Message>);
    // Screen readers announce changes inside a live region that already exists. So the region is
    // looked up while there is no error, and the text must then appear in this same element.
    const region = page.querySelector("[aria-live=polite]");
    rerender(<Message>Wrong code</Message>);
    expect(region?.textContent).toBe("Wrong code");
  },
);

it("makes screen readers start at the QR code on a screen without a heading", async () => {
  const { root } = await createTestRoot();
  const initialFocus: InitialFocusRef = { current: null };
  const { page } = renderWithRoot(
    root,
    <InitialFocusContext value={initialFocus}>
      <Qr text="address" />
    </InitialFocusContext>,
  );
  // The code has to put its own image element into the ref that the context provides.
  expect(initialFocus.current).toBe(page.querySelector("[role=img]"));
});
