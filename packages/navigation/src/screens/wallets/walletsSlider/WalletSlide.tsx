import { expr, keepMeaningfulDigitsInFiat } from "common";
import { useTheme, variance } from "common/views";
import type { WalletSlideData } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { MoneyText, PriceDiff, Spinner, SpinnerKind, scaleHeightWithFont } from "ui";
import { getBalanceHistoryItemChange } from "./getBalanceHistoryItemChange";
import { WalletSlideTransaction } from "./WalletSlideTransaction";

interface Props {
  /** Returns `undefined` until all rates have been loaded. */
  getWallet: () => WalletSlideData | undefined;
  onLastTransactionPress: () => void;
}

/** The content of the card with the total balance. Each number re-renders on its own. */
export const WalletSlide = observer(function WalletSlide({ getWallet, onLastTransactionPress }: Props) {
  const { isDark } = useTheme();
  const isReady = expr(() => getWallet() !== undefined);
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
/**
 * On the narrowest phone, the total fits on its line if the font size multiplied by the number of characters is at most
 * this number.
 */
const LINE = 430;

const Total = observer(function Total({ getWallet }: Pick<Props, "getWallet">) {
  const wallet = getWallet();
  const value = wallet?.fiatValue === undefined ? "–" : keepMeaningfulDigitsInFiat(wallet.fiatValue);
  const code = wallet?.getFiatCurrency()?.code ?? "";
  // Adjust the font size, because browsers ignore `adjustsFontSizeToFit`.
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

// Keeps its height even if there is no change to show, so that the total never moves.
const ChangeBox = variance(View)(() => ({ root: { height: scaleHeightWithFont(15), marginTop: 8 } }));
