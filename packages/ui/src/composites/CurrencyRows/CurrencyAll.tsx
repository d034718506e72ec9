import { formatCryptoValue } from "common";
import { useStrings, type WalletSlideData } from "core";
import { observer } from "mobx-react-lite";
import { OrangeCircleSvg } from "../../images";
import { CurrencyName, CurrencyRow, CurrencyTexts, CurrencyValue } from "./wideRow";

interface Props {
  total: WalletSlideData;
  onPress: () => void;
}

/** Stands for all currencies at once, with the total of the wallets. */
export const CurrencyAll = observer(function CurrencyAll({ total, onPress }: Props) {
  const strings = useStrings();
  const currency = total.getCryptoCurrency();
  return (
    <CurrencyRow isTall onPress={onPress}>
      <OrangeCircleSvg />
      <CurrencyTexts>
        <CurrencyName>{strings["historyFilterScreen.selectCoin.all"]} </CurrencyName>
        <CurrencyValue>
          {formatCryptoValue(total.cryptoValue, currency?.fractionDigits)} {currency?.code}
        </CurrencyValue>
      </CurrencyTexts>
    </CurrencyRow>
  );
});
