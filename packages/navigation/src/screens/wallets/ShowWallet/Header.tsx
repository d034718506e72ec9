/*
 * Renders a wallet's rate, the rate's change over the loaded history and the wallet's balance,
 * stacked for the phone and as cards for wide windows. Both forms read everything from the
 * `CurrencyBindingStateService` they are given and change nothing in it; a press on the copy
 * button goes out through `onCopy`. They share `Change`, which looks only at the rate history, so
 * the trend can appear or vanish independently of the rate beside it.
 */
import { getHistoryItemChange, keepMeaningfulDigitsInFiat } from "common";
import { variance } from "common/views";
import { useBalanceCryptoValue, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { CurrencyCircleLogo, MoneyText, PriceDiff } from "ui";
import type { CurrencyBindingStateService } from "./CurrencyBindingStateService";
import { ShortAddress } from "./ShortAddress";

interface Props {
  state: CurrencyBindingStateService;
  onCopy: () => void;
}

/** The price and its change over the period, above the phone's graph. */
export const PriceHeader = observer(function PriceHeader({ state }: Pick<Props, "state">) {
  const strings = useStrings();
  return (
    <Column>
      <Label>{strings["currencyGraph.smHeader.market"]}</Label>
      <Price>
        {keepMeaningfulDigitsInFiat(state.baseFiatRate)} <Code>{state.baseFiatCurrency?.code}</Code>
      </Price>
      <Pill>
        <Change state={state} />
      </Pill>
    </Column>
  );
});

/** The two cards of the wide layout: the price, and the wallet's balance. */
export const Header = observer(function Header({ state, onCopy }: Props) {
  const strings = useStrings();
  const { baseFiatCurrency, baseFiatRate, baseFiatValue, cryptoCurrency, wallet } = state;
  // The hook has to run on every render, so a wallet that isn't loaded yet counts as "0" here
  // instead of being checked for first.
  const balance = useBalanceCryptoValue(wallet?.total ?? "0", cryptoCurrency?.fractionDigits);
  return (
    <Cards>
      <Card isPrice>
        <CurrencyCircleLogo code={cryptoCurrency?.code ?? ""} size={32} />
        <Label>
          {cryptoCurrency?.code} {strings["currencyGraph.mdHeader.price"]}
        </Label>
        <End>
          {baseFiatRate !== undefined && (
            <Figure>
              {keepMeaningfulDigitsInFiat(baseFiatRate)} <Code>{baseFiatCurrency?.code}</Code>
            </Figure>
          )}
          <Change state={state} />
        </End>
      </Card>
      <Card>
        <View style={{ flexShrink: 1 }}>
          <Label>{strings["currencyScreen.walletTitle"]}</Label>
          <ShortAddress state={state} onCopy={onCopy} />
        </View>
        <End>
          <Figure>
            {balance} <Code>{cryptoCurrency?.code}</Code>
          </Figure>
          <Worth>{`${keepMeaningfulDigitsInFiat(baseFiatValue)} ${baseFiatCurrency?.code ?? ""}`}</Worth>
        </End>
      </Card>
    </Cards>
  );
});

/**
 * An observer of its own, so that reading `rateHistory` here re-renders just the trend and not the
 * whole header.
 */
const Change = observer(function Change({ state: { rateHistory } }: Pick<Props, "state">) {
  // Stays `undefined` until a history is loaded, which the condition below relies on.
  const diff = rateHistory && getHistoryItemChange(rateHistory, true);
  // The first entry is the base of the comparison. An empty history has none, so nothing is drawn
  // for it.
  const firstPrice = rateHistory?.[0]?.rate;
  // Compares with `undefined` instead of testing for truthiness, so that a difference of zero
  // still counts as a result.
  return diff !== undefined && firstPrice !== undefined ? (
    <PriceDiff firstPrice={firstPrice} diff={diff} />
  ) : null;
});

const Column = variance(View)(() => ({ root: { alignItems: "center", gap: 4 } }));

const Label = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 14, lineHeight: 18, color: palette.textMain },
}));

const Price = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 32, lineHeight: 39, color: palette.textMain },
}));

const Figure = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 14, lineHeight: 18, color: palette.textMain },
}));

const Worth = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 13, lineHeight: 17, color: palette.textAdditional2 },
}));

const Code = variance(Text)(({ palette }) => ({ root: { color: palette.primary } }));

/**
 * The minimum size keeps the pill's place while `Change` renders nothing inside it.
 */
const Pill = variance(View)(({ palette }) => ({
  root: {
    justifyContent: "center",
    minWidth: 60,
    minHeight: 23,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: palette.uiPrimary,
  },
}));

/**
 * Two cards with a basis of 240 and the gap of 20 need a width of 500 to stand side by side.
 * Anything narrower wraps the second card below the first.
 */
const Cards = variance(View)(() => ({ root: { flexDirection: "row", flexWrap: "wrap", gap: 20 } }));

/**
 * Cards grow equally from their basis: in a row of 600, the 100 left over is split and each
 * becomes 290 wide.
 */
const Card = variance(View)(({ palette }) => ({
  root: {
    flexGrow: 1,
    flexBasis: 240,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 65,
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderColor: palette.uiSecondary,
    borderRadius: 8,
  },
  isPrice: { borderColor: palette.primary },
}));

/**
 * The automatic margin takes up the free space of the row, which pushes the figures to the right
 * edge of the card.
 */
const End = variance(View)(() => ({ root: { alignItems: "flex-end", gap: 3, marginLeft: "auto" } }));
