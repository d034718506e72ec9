/*
 * Renders one row with the currency's logo, the wallet's title and address, and the balance above
 * its worth in fiat money. All values come from the state passed in, and the row has placeholders
 * for those that aren't loaded yet.
 */
import { keepMeaningfulDigitsInFiat } from "common";
import { variance } from "common/views";
import { useBalanceCryptoValue, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { CurrencyCircleLogo, MoneyText } from "ui";
import type { CurrencyBindingStateService } from "./CurrencyBindingStateService";
import { ShortAddress } from "./ShortAddress";

interface Props {
  state: CurrencyBindingStateService;
  onCopy: () => void;
}

/** The wallet's balance, shown below the phone's graph. */
export const WalletInfo = observer(function WalletInfo({ state, onCopy }: Props) {
  const strings = useStrings();
  const { baseFiatCurrency, baseFiatValue, cryptoCurrency, wallet } = state;
  // A missing wallet is shown as a balance of "0", because the hook must be called on every
  // render. The worth is stricter: it stays blank until the fiat currency is known, and only then
  // does a missing value count as "0".
  const balance = useBalanceCryptoValue(wallet?.total ?? "0", cryptoCurrency?.fractionDigits);
  return (
    <Row>
      <CurrencyCircleLogo code={cryptoCurrency?.code ?? ""} size={40} />
      <View style={{ flexShrink: 1 }}>
        <Name>{strings["currencyScreen.walletTitle"]}</Name>
        <ShortAddress state={state} onCopy={onCopy} />
      </View>
      <End>
        <Balance>{`${balance} ${cryptoCurrency?.code ?? ""}`}</Balance>
        <Worth>
          {baseFiatCurrency && `${keepMeaningfulDigitsInFiat(baseFiatValue ?? "0")} ${baseFiatCurrency.code}`}
        </Worth>
      </End>
    </Row>
  );
});

const Row = variance(View)(() => ({
  root: { flexDirection: "row", alignItems: "center", gap: 10, paddingVertical: 20, paddingHorizontal: 15 },
}));

/**
 * Both this column and the one with the address may shrink, so a long balance wraps instead of
 * pushing the address out of the row.
 */
const End = variance(View)(() => ({ root: { flexShrink: 1, alignItems: "flex-end", marginLeft: "auto" } }));

const Name = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 15, lineHeight: 20, color: palette.textMain },
}));

/**
 * Aligns the text itself to the right, because a wrapped balance would otherwise start its lines
 * at the left of its box.
 */
const Balance = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 15, lineHeight: 20, textAlign: "right", color: palette.textMain },
}));

const Worth = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    fontSize: 13,
    lineHeight: 17,
    textAlign: "right",
    color: palette.textAdditional2,
  },
}));
