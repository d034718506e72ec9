import { formatExchangeRate, LG_BREAKPOINT } from "common";
import { useDateFormatting, variance } from "common/views";
import { type ExchangeQuote, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Text, View, type ViewStyle } from "react-native";
import { MoneyText } from "ui";

interface Props {
  quote: ExchangeQuote;
}

/** The terms of the exchange. */
export const ExchangeDetails = observer(function ExchangeDetails({
  quote: { exchangeRate, date, fee },
}: Props) {
  const strings = useStrings();
  const { formatDate } = useDateFormatting();
  const rows: [label: string, value: ReactNode][] = [
    [
      strings["exchangeComfirmScreen.exchangeRate"],
      <MoneyText key="rate">{formatExchangeRate(exchangeRate)}</MoneyText>,
    ],
    [strings["exchangeComfirmScreen.date"], formatDate(date)],
    [strings["sendCrypto.confirm.walletFee"], fee || "0.00"],
  ];
  return (
    <Block>
      {rows.map(([label, value], index) => (
        <Row key={label} style={index > 0 && { borderTopWidth: 1 }}>
          <Label>{`${label}:`}</Label>
          <Value>{value}</Value>
        </Row>
      ))}
    </Block>
  );
});

const Block = variance(View)(({ palette, mediaQuery }) => ({
  root: {
    borderColor: palette.uiSecondary,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    ...mediaQuery<ViewStyle>({
      [LG_BREAKPOINT]: { borderWidth: 1, borderRadius: 10, backgroundColor: palette.background },
    }),
  },
}));

const Row = variance(View)(({ palette }) => ({
  root: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    columnGap: 15,
    padding: 15,
    borderColor: palette.uiSecondary,
  },
}));

const Label = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 14, lineHeight: 18, color: palette.textAdditional2 },
}));

const Value = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 14, lineHeight: 18, color: palette.textMain },
}));
