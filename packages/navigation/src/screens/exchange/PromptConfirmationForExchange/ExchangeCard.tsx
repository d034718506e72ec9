/*
 * Shows a currency's logo and amount in one of two layouts. On phones, the label, amount and code
 * are stacked beside the logo in fixed sizes. In the wide layout, the code stands next to the
 * logo, and the amount is one line below whose font shrinks as the text grows. `useIsDimensions`
 * picks the content, while the media query in `Card` picks the frame, so a change to the layout
 * usually concerns both.
 */
import { formatCryptoValue, LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { Text, View, type ViewStyle } from "react-native";
import { CurrencyCircleLogo, MoneyText, useIsDimensions } from "ui";

interface Props {
  crypto: string;
  value: string;
  /** Only shown in the phone layout. */
  label?: string;
}

const LARGEST_FONT = 24;
/**
 * How much text fits on one line in the wide layout, measured as the font size multiplied by the number of characters.
 * `LONG_LINE` is for the largest windows, `LINE` for all others.
 */
const LINE = 285;
/**
 * At the largest font of 24, this fits 19 characters (465 / 24 = 19.4), while `LINE` fits 11 (285
 * / 24 = 11.9).
 */
const LONG_LINE = 465;

/** One side of the exchange that the user is about to confirm. */
export const ExchangeCard = observer(function ExchangeCard({ crypto, value, label }: Props) {
  const { currencyStore } = useRoot();
  const isWide = useIsDimensions("lg");
  const line = useIsDimensions("xl") ? LONG_LINE : LINE;
  const amount = formatCryptoValue(value, currencyStore.getCryptoCurrency(crypto)?.decimals);
  // Adjust the font size, because browsers ignore `adjustsFontSizeToFit`.
  const fontSize = Math.min(LARGEST_FONT, Math.floor(line / (amount.length + 1 + crypto.length)));
  return (
    <Card>
      <Currency>
        <CurrencyCircleLogo code={crypto} size={40} />
        {isWide && <Code>{crypto}</Code>}
      </Currency>
      {isWide ? (
        <LargeAmount numberOfLines={1} adjustsFontSizeToFit style={{ fontSize }}>
          {`${amount} `}
          <Highlight>{crypto}</Highlight>
        </LargeAmount>
      ) : (
        <Figures>
          {label !== undefined && <Label>{label}</Label>}
          <Amount>{`${amount} `}</Amount>
          <Code>{crypto}</Code>
        </Figures>
      )}
    </Card>
  );
});

const Card = variance(View)(({ palette, mediaQuery }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    gap: 15,
    padding: 15,
    borderWidth: 1,
    borderColor: palette.uiSecondary,
    borderRadius: 10,
    backgroundColor: palette.background,
    ...mediaQuery<ViewStyle>({
      [LG_BREAKPOINT]: {
        flexDirection: "column",
        alignItems: "stretch",
        justifyContent: "space-between",
        minHeight: 120,
        padding: 20,
        borderWidth: 0,
        backgroundColor: palette.uiPrimary,
      },
    }),
  },
}));

const Currency = variance(View)(() => ({ root: { flexDirection: "row", alignItems: "center", gap: 12 } }));

/**
 * Can shrink, so that a long amount wraps beside the logo instead of running out of the card.
 */
const Figures = variance(View)(() => ({ root: { flexShrink: 1, gap: 3 } }));

const Label = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 13, lineHeight: 17, color: palette.textAdditional2 },
}));

const Amount = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 20, lineHeight: 25, color: palette.primary },
}));

const Code = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 14, lineHeight: 18, color: palette.textMain },
}));

/**
 * Has no font size of its own, because `ExchangeCard` passes the calculated one. The fixed line
 * height keeps the line equally tall when the font shrinks.
 */
const LargeAmount = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), lineHeight: 30, color: palette.textMain },
}));

const Highlight = variance(Text)(({ palette }) => ({ root: { color: palette.primary } }));
