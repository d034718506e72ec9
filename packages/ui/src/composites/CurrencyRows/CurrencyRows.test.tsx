/*
 * Checks the texts and colours of `PriceDiff`, then the two kinds of currency row side by side.
 * Each test renders into a fresh root and reads the resulting DOM, so the real formatting and
 * theme code is part of what is tested.
 */
import { createTestRoot } from "core/testing";
import { expect, it, vi } from "vitest";
import { renderWithRoot } from "../../testing";
import { CurrencyListItem, MdCurrencyListItem, PriceDiff } from ".";

const GREEN = "rgb(55, 204, 51)";
const RED = "rgb(247, 66, 73)";
const BLACK = "rgb(0, 0, 0)";

// A negative loss is a rise: 200 × 0.1 gives +20.00. For a first price of 100, both figures read
// "10.00", so the percentage has no sign of its own. For a first price of 0, the amount is zero
// but the percentage isn't, so the text starts with "~" and is still green.
it.each<[firstPrice: string, diff: string | number, text: string, color: string]>([
  ["200", -0.1, "+20.00 (+10.00%)", GREEN],
  ["40", "0.025", "-1.00 (-2.50%)", RED],
  ["100", -0.1, "+10.00 (10.00%)", GREEN],
  ["0", -0.5, "~0.00 (+50.00%)", GREEN],
  ["40", 0, "~0.00 (0.00%)", BLACK],
])(
  "shows the change if the first price was %s and the relative loss is %s: %s",
  async (firstPrice, diff, text, color) => {
    const { root } = await createTestRoot();
    const { page } = renderWithRoot(root, <PriceDiff firstPrice={firstPrice} diff={diff} />);
    const [rendered] = page.children;
    expect(rendered?.textContent).toBe(text);
    expect(rendered && getComputedStyle(rendered).color).toBe(color);
  },
);

it("shows the currency of each amount, and ignores presses on a disabled row", async () => {
  const { root } = await createTestRoot();
  const onPress = vi.fn();
  // The balance is in USD and the rate in EUR, so a row that mixed up the two currencies would
  // fail the text checks below.
  const ethereum = {
    id: "ETH",
    cryptoCurrency: { code: "ETH", name: "Ethereum", fractionDigits: 18 },
    value: "3120.5",
    valueCurrency: { code: "USD", name: "US Dollar" },
    getFiatCurrency: () => ({ code: "EUR", name: "Euro" }),
    getRate: () => 2890,
    getDiff: () => undefined,
    getChartData: () => [],
  };
  const { page, find } = renderWithRoot(
    root,
    <>
      <CurrencyListItem testID="phone" data={ethereum} onPress={onPress} />
      <MdCurrencyListItem testID="wide" data={ethereum} valueShown onPress={onPress} />
      <CurrencyListItem testID="off" data={{ ...ethereum, disabled: true }} onPress={onPress} />
    </>,
  );
  expect(find("phone").textContent).toBe("Ethereum3120.5 USD");
  expect(find("wide").textContent).toBe("Ethereum3120.5 USD2890.00 EUR");
  expect(page.querySelectorAll("svg path[stroke='#F7931A']")).toHaveLength(0);
  // The disabled row is pressed first. Its data has `disabled: true`, so the single call with
  // `ethereum` can only come from the second press.
  find("off").click();
  find("phone").click();
  expect(onPress).toHaveBeenCalledExactlyOnceWith(ethereum);
});
