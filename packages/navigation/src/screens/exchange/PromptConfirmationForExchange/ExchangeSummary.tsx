/*
 * Stacks two cards built from the same quote, with an arrow between them. Only the lower card is
 * given a label here.
 */
import { useTheme, variance } from "common/views";
import { type ExchangeQuote, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { ArrowRightSmall } from "ui/icons";
import { ExchangeCard } from "./ExchangeCard";

/** Shows the amount that the user pays, and below it the amount that they receive. */
export const ExchangeSummary = observer(function ExchangeSummary({
  quote: { currencyFrom, valueFrom, currencyTo, valueTo },
}: {
  quote: ExchangeQuote;
}) {
  const strings = useStrings();
  const { palette } = useTheme();
  return (
    <Column>
      <ExchangeCard crypto={currencyFrom} value={valueFrom} />
      <Arrow>
        <ArrowRightSmall color={palette.info} />
      </Arrow>
      <ExchangeCard crypto={currencyTo} value={valueTo} label={strings["exchangeCrypto.to.label"]} />
    </Column>
  );
});

const Column = variance(View)(() => ({ root: { gap: 10 } }));

/**
 * A positive rotation is clockwise, so the quarter turn makes a right-pointing arrow point down,
 * from the paid amount to the received one. Without `alignSelf`, the arrow's box would stretch
 * across the column.
 */
const Arrow = variance(View)(() => ({ root: { alignSelf: "center", transform: [{ rotate: "90deg" }] } }));
