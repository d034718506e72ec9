/*
 * Puts the formatted rate, followed by the target currency, into a translated sentence. Both
 * layouts share it.
 */
import { formatExchangeRate } from "common";
import { variance } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { MoneyText } from "ui";
import type { ExchangeFormBindingState } from "./ExchangeFormBindingState";

/** Shows the exchange rate, or nothing until it is known. */
export const ExchangeRateText = observer(function ExchangeRateText({
  state: { exchangeRate, currencyTo = "" },
}: {
  state: ExchangeFormBindingState;
}) {
  // The state is destructured in the parameters, which is still inside the observed function, so
  // MobX tracks both values.
  const { templates } = useRoot().translation;
  return exchangeRate === undefined ? null : (
    <Rate testID="exchange_rate">
      {templates["exchangeCrypto.rate"]({ rate: `${formatExchangeRate(exchangeRate)} ${currencyTo}` })}
    </Rate>
  );
});

/**
 * Can shrink, so that a long rate gives way to its neighbours in a row.
 */
const Rate = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    flexShrink: 1,
    fontSize: 14,
    lineHeight: 18,
    textAlign: "center",
    color: palette.textMain,
  },
}));
