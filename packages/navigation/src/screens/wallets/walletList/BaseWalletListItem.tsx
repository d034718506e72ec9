/*
 * Lays out a wallet as a pressable row: the logo, then three lines with name and chart, balance
 * and rate, value and price change. The getters are handed to the small components uncalled, so
 * each of them reads its own data and shows nothing of its own until that is there. The row itself
 * also reads value and rate, for the label that screen readers get instead of the separate texts.
 */
import { keepMeaningfulDigitsInFiat } from "common";
import { variance } from "common/views";
import { type CurrencyListItemData, useBalanceCryptoValue } from "core";
import { observer } from "mobx-react-lite";
import { Text } from "react-native";
import { CurrencyCircleLogo, MoneyText, TouchableListItem, type TouchableListItemProps } from "ui";
import { ArrowRightSvg } from "ui/icons";
import { CryptoRateText } from "./CryptoRateText";
import { FiatValueText } from "./FiatValueText";
import { PriceDiffView } from "./PriceDiffView";
import { RowEnd, RowLine, RowLines, rowPadding } from "./rowLayout";
import { WalletListItemLineChart } from "./WalletListItemLineChart";

interface Props extends Pick<TouchableListItemProps, "accessibilityActions" | "onAccessibilityAction"> {
  data: CurrencyListItemData;
  /**
   * Gets the wallet rather than the press event, so one handler can serve all rows.
   */
  onPress: (wallet: CurrencyListItemData) => void;
}

/** The balance of a wallet, and how the price of its currency has changed over the last month. */
export const BaseWalletListItem = observer(function BaseWalletListItem({ data, onPress, ...others }: Props) {
  // Can be undefined. Then the logo and the name are left out and the test id ends in "unknown",
  // but the balance is still shown with the wallet's own currency code.
  const currency = data.getCryptoCurrency();
  const balance = useBalanceCryptoValue(data.cryptoValue, currency?.fractionDigits);
  return (
    <Row
      {...others}
      accessibilityLabel={formatWalletLabel(data, balance)}
      testID={`coin-wallet-${currency?.code ?? "unknown"}`}
      Icon={ArrowRightSvg}
      onPress={() => onPress(data)}
    >
      {currency && <CurrencyCircleLogo code={currency.code} size={40} />}
      <RowLines>
        <RowLine first>
          <Name>{currency?.name}</Name>
          <RowEnd>
            <WalletListItemLineChart getRateHistory={data.getRateHistory} />
          </RowEnd>
        </RowLine>
        <RowLine>
          <Balance>
            {balance} {data.cryptoCurrencyCode}
          </Balance>
          <RowEnd>
            <CryptoRateText getCryptoRate={data.getCryptoRate} getFiatCurrency={data.getFiatCurrency} />
          </RowEnd>
        </RowLine>
        <RowLine>
          <FiatValueText getFiatValue={data.getFiatValue} getFiatCurrency={data.getFiatCurrency} />
          <RowEnd>
            <PriceDiffView getRateHistory={data.getRateHistory} />
          </RowEnd>
        </RowLine>
      </RowLines>
    </Row>
  );
});

/** Returns the row's label for screen readers: first the wallet's balance, then the price of a coin. */
function formatWalletLabel(wallet: CurrencyListItemData, balance: string): string {
  const code = wallet.cryptoCurrencyCode;
  const fiatCode = wallet.getFiatCurrency()?.code;
  const worth = wallet.getFiatValue();
  const rate = wallet.getCryptoRate();
  // Parts that aren't known are undefined or false and get filtered out. With neither value nor
  // rate, the label is "Ethereum, 2.51 ETH". The comparisons with `undefined` keep a value of zero
  // in the label.
  return [
    wallet.getCryptoCurrency()?.name,
    `${balance} ${code}`,
    worth !== undefined && `${keepMeaningfulDigitsInFiat(worth)} ${fiatCode}`,
    rate !== undefined && `1 ${code} = ${keepMeaningfulDigitsInFiat(rate)} ${fiatCode}`,
  ]
    .filter(Boolean)
    .join(", ");
}

/**
 * `paddingRight` has to follow the spread to override it. The background covers the hide action,
 * which lies behind the row until it is swiped aside.
 */
const Row = variance(TouchableListItem)(({ palette }) => ({
  root: { ...rowPadding, paddingRight: 5, backgroundColor: palette.background },
}));

const Name = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 16, lineHeight: 20, color: palette.textPrimary },
}));

/**
 * Digits of equal width keep the text from shifting when the balance changes. The line height of
 * 20 matches the name above, despite the smaller font.
 */
const Balance = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("500"),
    fontSize: 14,
    lineHeight: 20,
    fontVariant: ["tabular-nums"],
    color: palette.textPrimary,
  },
}));
