/*
 * Turns the fields of a quote into label and value pairs, then draws each pair as a row of one
 * box. A further row only needs another pair in the array.
 */
import { formatExchangeRate } from "common";
import { useDateFormatting } from "common/views";
import { type ExchangeQuote, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { MoneyText } from "ui";
import { DetailsBox, DetailsRow } from "../../../parts";

interface Props {
  quote: ExchangeQuote;
}

/** The rate, the date and the fee of the exchange. */
export const ExchangeDetails = observer(function ExchangeDetails({
  quote: { exchangeRate, date, fee },
}: Props) {
  const strings = useStrings();
  const { formatDate } = useDateFormatting();
  // Each label is also the React key of its row, so two rows must not share one. An empty or
  // missing fee becomes "0.00".
  const rows: [label: string, value: ReactNode][] = [
    [
      strings["exchangeComfirmScreen.exchangeRate"],
      <MoneyText key="rate">{formatExchangeRate(exchangeRate)}</MoneyText>,
    ],
    [strings["exchangeComfirmScreen.date"], formatDate(date)],
    [strings["sendCrypto.confirm.walletFee"], fee || "0.00"],
  ];
  return (
    <DetailsBox>
      {rows.map(([label, value], index) => (
        <DetailsRow key={label} label={label} value={value} isFirst={index === 0} wraps />
      ))}
    </DetailsBox>
  );
});
