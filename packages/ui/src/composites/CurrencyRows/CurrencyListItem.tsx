/*
 * Draws a pressable row with the logo and name of a currency and, unless this is switched off, a
 * formatted value below the name. The row keeps no state: it reads everything from `data` and
 * hands the same object back when pressed, so a list can share one handler between its rows.
 */
import { variance } from "common/views";
import { useBalanceCryptoValue } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { CurrencyCircleLogo, MoneyText, TouchableListItem } from "../../controls";
import { ArrowRightSvg } from "../../icons";
import type { CurrencySelectionListItemData } from "./CurrencySelectionListItemData";

interface Props<Item> {
  data: Item;
  onPress: (data: Item) => void;
  testID?: string;
  /**
   * True if left out. False leaves only the logo and the name.
   */
  showValueAsRate?: boolean;
}

/** A currency in a list. In the wide layout, lists without sections use `MdCurrencyListItem` instead. */
export const CurrencyListItem = observer(function CurrencyListItem<
  Item extends CurrencySelectionListItemData,
>({ data, onPress, testID, showValueAsRate = true }: Props<Item>) {
  const { cryptoCurrency, valueCurrency, disabled } = data;
  // This hook runs even if the value is hidden, because React needs the same hooks in the same
  // order on each render.
  const value = useBalanceCryptoValue(data.value, cryptoCurrency.fractionDigits);
  return (
    <Row
      dataSet={{ app: "filter-item" }}
      Icon={ArrowRightSvg}
      disabled={disabled}
      testID={testID}
      onPress={() => onPress(data)}
    >
      <CurrencyCircleLogo code={cryptoCurrency.code} size={40} />
      <Texts>
        <Name>{cryptoCurrency.name}</Name>
        {showValueAsRate && (
          <Value>
            {value} {valueCurrency.code}
          </Value>
        )}
      </Texts>
    </Row>
  );
});

const Row = variance(TouchableListItem)(() => ({ root: { padding: 15 } }));

const Texts = variance(View)(() => ({ root: { flexShrink: 1, marginLeft: 15 } }));

const Name = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 16, color: palette.textPrimary },
}));

/**
 * Tabular figures have equal widths, so the text doesn't shift sideways when a digit changes.
 */
const Value = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("500"),
    fontSize: 13,
    fontVariant: ["tabular-nums"],
    color: palette.textAdditional2,
  },
}));
