/*
 * Runs the helpers against a test root. The currency filter is called directly, while hooks run
 * inside small components that print their results into the page or hand them to a variable of the
 * test. The tests then change what the hooks depend on, such as the window width, navigation
 * events or the account, and check what comes out. In the longer tests the order of steps matters,
 * because later steps build on the state that earlier ones left.
 */
import { NavigationContext } from "@react-navigation/native";
import { createTestRoot } from "core/testing";
import { autorun } from "mobx";
import { observer } from "mobx-react-lite";
import { act, type ComponentProps, useEffect } from "react";
import { Keyboard } from "react-native";
import { expect, it, vi } from "vitest";
import { renderWithRoot } from "../testing";
import { IsCoveredContext } from "../theme";
import {
  filterCurrencySelectionItems,
  useAbbreviateText,
  useCryptoCurrencies,
  useFocusInputOnNavigationFocus,
  useIsExchangeAllowed,
  useIsSuspended,
  useIsSuspendedOrBanned,
  useNavigationGetIsFocused,
  useStateErrorColor,
  useStateErrorIcon,
  useStateErrorText,
} from ".";

const items = ["Bitcoin BTC", "Bitcoin Cash BCH", "Tether USDT"].map((text) => {
  // The last word is the code and the rest is the name. For "Bitcoin Cash BCH", the slice drops
  // four characters, the code and the space before it, and leaves "Bitcoin Cash".
  const code = text.split(" ").at(-1) ?? "";
  return { cryptoCurrency: { code, name: text.slice(0, -code.length - 1) } };
});

// The first text matches by name despite its spaces and capitals, the second by code. A blank or
// absent text keeps the whole list.
it.each([
  [" bitCOIN ", ["BTC", "BCH"]],
  ["usd", ["USDT"]],
  ["  ", ["BTC", "BCH", "USDT"]],
  [undefined, ["BTC", "BCH", "USDT"]],
])("finds currencies by the search text %j", (query, codes) => {
  expect(filterCurrencySelectionItems(items, query).map((item) => item.cryptoCurrency.code)).toEqual(codes);
  // A list that hasn't loaded yet stays undefined, so that a picker can tell it from a search
  // without results.
  expect(filterCurrencySelectionItems(undefined, query)).toBeUndefined();
});

it.each([
  // `[32, 27]` means that a text of 32 characters is shortened to 27, including the dots, but a text of 31 characters
  // isn't shortened. If both numbers are the same, there is no limit.
  [479, { text: [32, 27], ip: [20, 13] }],
  [767, { text: [62, 61], ip: [40, 28] }],
  [959, { text: [74, 73], ip: [60, 43] }],
  [960, { text: [200, 200], ip: [12, 13] }],
])("limits the length of names in a window that is %i points wide", async (width, { text, ip }) => {
  const { root, resize } = await createTestRoot();
  resize(width);
  const Lengths = observer(() => {
    const { getAbbreviateText, getAbbreviateTextForIpField } = useAbbreviateText();
    // Measures one character below the limit and exactly at it. With a limit of 32, the input
    // lengths 31 and 32 give 31 and 27, since 24 characters are kept and three dots added.
    const measure = (shorten: (name: string) => string, [cut = 0]: number[]) =>
      [cut - 1, cut].map((length) => shorten("a".repeat(length)).length);
    return JSON.stringify([measure(getAbbreviateText, text), measure(getAbbreviateTextForIpField, ip)]);
  });
  const { page } = renderWithRoot(root, <Lengths />);
  // For a width of 479, this expects [[31,27],[19,13]].
  expect(JSON.parse(page.textContent)).toEqual([text, ip].map(([cut = 0, left]) => [cut - 1, left]));
});

it("focuses the field of a new screen once the sign-in has closed and the screen has slid in", async () => {
  const { root, tick } = await createTestRoot();
  const listeners = new Map<string, Set<() => void>>();
  let isFocused = false;
  const navigation = {
    isFocused: () => isFocused,
    addListener(event: string, listener: () => void) {
      const ofEvent = listeners.get(event) ?? new Set();
      listeners.set(event, ofEvent.add(listener));
      return () => ofEvent.delete(listener);
    },
  };
  const send = (event: string) => {
    // Must change before the listeners run, because they make the hooks read `isFocused()` again.
    isFocused = event === "focus";
    act(() => listeners.get(event)?.forEach((listener) => void listener()));
  };
  const focus = vi.fn();
  const field = { current: { focus } };
  const seen: boolean[] = [];
  function Screen() {
    const getIsFocused = useNavigationGetIsFocused();
    // The autorun records the first value and then each change. Its disposer is returned to the
    // effect, so it stops on unmounting.
    useEffect(() => autorun(() => seen.push(getIsFocused())), [getIsFocused]);
    useFocusInputOnNavigationFocus(field);
    return null;
  }
  const render = (isCovered: boolean) => (
    <IsCoveredContext value={isCovered}>
      <NavigationContext value={navigation as unknown as ComponentProps<typeof NavigationContext>["value"]}>
        <Screen />
      </NavigationContext>
    </IsCoveredContext>
  );
  // The screen gets the focus while the sign-in still covers it, so even 1000 ms start no timer.
  // The 500 ms count from the moment the cover goes: nothing happens at 499, and the field is
  // focused one millisecond later.
  const { rerender } = renderWithRoot(root, render(true));
  send("focus");
  await tick(1000);
  rerender(render(false));
  await tick(499);
  expect(focus).not.toHaveBeenCalled();
  await tick(1);
  expect(focus).toHaveBeenCalledOnce();
  send("blur");
  // Uncovering the screen adds no entry, because this getter follows only the navigation and not
  // the cover.
  expect(seen).toEqual([false, true, false]);

  // If the user has already chosen another field, it keeps the focus.
  send("focus");
  const otherField = document.body.appendChild(document.createElement("input"));
  otherField.focus();
  await tick(500);
  expect(focus).toHaveBeenCalledOnce();
  otherField.remove();

  // Replaces the real function, so that the test only counts the call.
  const dismiss = vi.spyOn(Keyboard, "dismiss").mockReturnValue();
  send("beforeRemove");
  expect(dismiss).toHaveBeenCalledOnce();
  // Unmounting must remove every listener. One left behind would keep acting for a screen that is
  // gone.
  rerender(null);
  expect([...listeners.values()].every((ofEvent) => ofEvent.size === 0)).toBe(true);
});

it("keeps the last list of currencies if loading fails, and reports the failure", async () => {
  const { root, signIn, server } = await createTestRoot();
  await signIn();
  let currencies: ReturnType<typeof useCryptoCurrencies> | undefined;
  function Screen() {
    currencies = useCryptoCurrencies();
    return null;
  }
  renderWithRoot(root, <Screen />);
  // Not awaited yet, because the loading flag is set before the first pause inside the function
  // and can only be seen while the request runs.
  const loading = currencies?.loadCryptoCurrencies();
  expect(currencies?.areCryptoCurrenciesLoading()).toBe(true);
  await loading;
  server.failNext("currencies.crypto.list");
  await currencies?.loadCryptoCurrencies();
  expect(currencies?.timeoutErrorBox.get()).toBe(true);
  expect(currencies?.areCryptoCurrenciesLoading()).toBe(false);
  // The failed load must not replace the map, so the currency from the first load can still be
  // found.
  expect(currencies?.getCryptoCurrency("BTC")?.name).toBe("Bitcoin");
});

it("describes the state of an account that needs verification or is suspended", async () => {
  const { root, signIn, server, until } = await createTestRoot();
  const Banner = observer(function Banner() {
    // The two suspension flags have different sources: the first reads the account's settings, the
    // second the detected status error.
    const flags = [useIsExchangeAllowed().isExchangeAllowed, useIsSuspended(), useIsSuspendedOrBanned()];
    return (
      <>
        {[useStateErrorText(), useStateErrorColor(), ...flags].join()}
        {useStateErrorIcon()}
      </>
    );
  });
  const { page } = renderWithRoot(root, <Banner />);
  const { strings } = root.translation;
  const { palette } = root.appearance.theme;
  // `join` turns null into an empty text, so "" stands for a missing banner text or color. Polling
  // is needed because account changes reach the page with a delay.
  const isMarkedWith = (...marks: unknown[]) => until(() => page.textContent === marks.join());
  await isMarkedWith("", "", false, false, false);
  await act(() => signIn("demo"));
  await isMarkedWith("", "", true, false, false);
  // Without a status error, the icon is an empty fragment, so no svg may appear.
  expect(page.querySelector("svg")).toBeNull();

  const change = (settings: object) =>
    act(async () => server.account({ account: "demo", patch: { settings } }));
  // An account that only lacks verification gets the info color, and both suspension flags stay
  // false.
  await change({ verification_required: true, is_verified: false });
  await isMarkedWith(strings.Status_KYC_Required, palette.info, true, false, false);
  expect(page.querySelector("svg")?.outerHTML).toContain(palette.whitey);
  await change({ is_suspended: true });
  await isMarkedWith(strings.Status_Suspended, palette.blackout, true, true, true);
});
