/*
 * Checks that amounts are shown in groups of three digits while their text stays plain.
 */
import { render } from "common/testing";
import { expect, it } from "vitest";
import { MoneyText } from ".";

it.each([
  ["43463.78 USD", "43|463.78 USD"],
  ["+1234567.00 (+1000.00%)", "+1|234|567.00 (+1|000.00%)"],
  ["999.12345678 BTC", "999.12345678 BTC"],
])("groups the digits before the decimal point without changing the text: %s", (text, grouped) => {
  const { page } = render(<MoneyText>{text}</MoneyText>);
  expect(page.textContent).toBe(text);
  for (const group of page.querySelectorAll("span")) {
    // At the default font size, the gap is 14 × 0.16 = 2.24.
    expect(Number.parseFloat(getComputedStyle(group).marginLeft)).toBeGreaterThan(1);
    // The markers make the gaps comparable, so they must follow the check of the plain text.
    group.prepend("|");
  }
  expect(page.textContent).toBe(grouped);
});
