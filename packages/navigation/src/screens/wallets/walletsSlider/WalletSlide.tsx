import { expr, keepMeaningfulDigitsInFiat } from "common";
import { useTheme, variance } from "common/views";
import type { WalletSlideData } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { MoneyText, PriceDiff, Spinner, SpinnerKind, scaleHeightWithFont } from "ui";
import { getBalanceHistoryItemChange } from "./getBalanceHistoryItemChange";
import { WalletSlideTransaction } from "./WalletSlideTransaction";

interface Props {
  /** Nothing until all rates are there. */
  getWallet: () => WalletSlideData | undefined;
  onLastTransactionPress: () => void;
}

/** What all wallets are worth together. Each figure redraws by itself. */
export const WalletSlide = observer(function WalletSlide({ getWallet, onLastTransactionPress }: Props) {
  const { isDark } = useTheme();
  const isReady = expr(() => {
    const wallet = getWallet();
    return wallet?.getFiatCurrency() !== undefined && wallet.getCryptoCurrency() !== undefined;
  });
  const transaction = expr(() => getWallet()?.getLastTransaction());
  return isReady ? (
    <>
      <Middle>
        <Total getWallet={getWallet} />
        <ChangeBox>
          <Change getWallet={getWallet} />
        </ChangeBox>
      </Middle>
      <WalletSlideTransaction transaction={transaction} onPress={onLastTransactionPress} />
    </>
  ) : (
    <Middle>
      <Spinner size={54} kind={isDark ? SpinnerKind.Light : SpinnerKind.Default} />
    </Middle>
  );
});

const LARGEST_FONT = 32;
/** The room for the total on the narrowest phone, in characters at a font size of 1. */
const LINE = 430;

const Total = observer(function Total({ getWallet }: Pick<Props, "getWallet">) {
  const wallet = getWallet();
  const value = wallet?.fiatValue === undefined ? "–" : keepMeaningfulDigitsInFiat(wallet.fiatValue);
  const code = wallet?.getFiatCurrency()?.code ?? "";
  // Browsers can't shrink a text to its line by themselves.
  const fontSize = Math.min(LARGEST_FONT, Math.floor(LINE / (value.length + 1 + code.length)));
  return (
    <TotalText numberOfLines={1} adjustsFontSizeToFit style={{ fontSize }}>
      {value} <TotalCode>{code}</TotalCode>
    </TotalText>
  );
});

const Change = observer(function Change({ getWallet }: Pick<Props, "getWallet">) {
  const history = getWallet()?.getBalanceHistory();
  return history ? (
    <PriceDiff
      medium
      firstPrice={String(history.find(({ amount }) => amount > 0)?.amount ?? 0)}
      diff={getBalanceHistoryItemChange(history)}
    />
  ) : null;
});

const Middle = variance(View)(() => ({
  root: { flex: 1, alignItems: "center", justifyContent: "center" },
}));

const TotalText = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    lineHeight: 38,
    fontVariant: ["tabular-nums"],
    color: palette.textPrimary,
  },
}));

const TotalCode = variance(Text)(({ palette }) => ({ root: { color: palette.primary } }));

// As high without a change: the total never moves.
const ChangeBox = variance(View)(() => ({ root: { height: scaleHeightWithFont(15), marginTop: 8 } }));
