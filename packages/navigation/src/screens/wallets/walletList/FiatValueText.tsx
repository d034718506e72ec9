/*
 * Shows a wallet's worth with its fiat code. The getters are called within this observer, so the
 * text follows changes of value or currency.
 */
import { keepMeaningfulDigitsInFiat } from "common";
import { variance } from "common/views";
import type { CurrencyListItemData } from "core";
import { observer } from "mobx-react-lite";
import { MoneyText } from "ui";

/** The value of the wallet in the user's fiat currency. */
export const FiatValueText = observer(function FiatValueText({
  getFiatValue,
  getFiatCurrency,
}: Pick<CurrencyListItemData, "getFiatValue" | "getFiatCurrency">) {
  const value = getFiatValue();
  // An unknown value leaves the place empty, whereas a value of zero is shown.
  return value === undefined ? null : (
    <Value>
      {keepMeaningfulDigitsInFiat(value)} {getFiatCurrency()?.code}
    </Value>
  );
});

const Value = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("500"),
    fontSize: 12,
    lineHeight: 20,
    fontVariant: ["tabular-nums"],
    color: palette.textAdditional2,
  },
}));
