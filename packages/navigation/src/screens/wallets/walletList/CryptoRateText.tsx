/*
 * Shows a rate with its fiat code, right-aligned. The getters are called within this observer, so
 * a new rate redraws this text by itself.
 */
import { keepMeaningfulDigitsInFiat } from "common";
import { variance } from "common/views";
import type { CurrencyListItemData } from "core";
import { observer } from "mobx-react-lite";
import { MoneyText } from "ui";

/** The price of one coin. */
export const CryptoRateText = observer(function CryptoRateText({
  getCryptoRate,
  getFiatCurrency,
}: Pick<CurrencyListItemData, "getCryptoRate" | "getFiatCurrency">) {
  const rate = getCryptoRate();
  // Draws nothing while the rate is unknown, but still shows a rate of zero.
  return rate === undefined ? null : (
    <Rate>
      {keepMeaningfulDigitsInFiat(rate)} {getFiatCurrency()?.code}
    </Rate>
  );
});

const Rate = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("500"),
    fontSize: 14,
    lineHeight: 20,
    textAlign: "right",
    fontVariant: ["tabular-nums"],
    color: palette.textAdditional1,
  },
}));
