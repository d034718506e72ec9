/*
 * Draws one pressable row with a fixed logo, a translated name and, if the total has a value, an
 * amount with its currency code. Both come from the `WalletSlideData` passed in. The inner layout
 * uses the same parts as `MdCurrencyListItem`, while the outer touchable adds the side padding and
 * the line below.
 */
import { formatCryptoValue } from "common";
import { variance } from "common/views";
import { useStrings, type WalletSlideData } from "core";
import { observer } from "mobx-react-lite";
import { TouchableListItem } from "../../controls";
import { OrangeCircleSvg } from "../../images";
import { CurrencyName, CurrencyRow, CurrencyTexts, CurrencyValue } from "./currencyRowParts";

interface Props {
  total: WalletSlideData;
  onPress: () => void;
}

/** A row for all currencies together. It shows the total balance of the wallets. */
export const CurrencyAll = observer(function CurrencyAll({ total, onPress }: Props) {
  const strings = useStrings();
  // This can be undefined. The amount is then formatted without a given number of digits, and no
  // code follows it. A total of zero is still shown, because only an undefined value hides the
  // amount.
  const currency = total.getCryptoCurrency();
  return (
    <Row onPress={onPress}>
      <CurrencyRow isTall>
        <OrangeCircleSvg />
        <CurrencyTexts>
          <CurrencyName>{strings["historyFilterScreen.selectCoin.all"]} </CurrencyName>
          {total.cryptoValue !== undefined && (
            <CurrencyValue>
              {formatCryptoValue(total.cryptoValue, currency?.fractionDigits)} {currency?.code}
            </CurrencyValue>
          )}
        </CurrencyTexts>
      </CurrencyRow>
    </Row>
  );
});

const Row = variance(TouchableListItem)(({ palette }) => ({
  root: {
    paddingLeft: 15,
    paddingRight: 25,
    borderBottomWidth: 1,
    borderBottomColor: palette.uiSecondary,
  },
}));
