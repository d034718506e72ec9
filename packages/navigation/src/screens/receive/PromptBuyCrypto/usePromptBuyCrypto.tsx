/*
 * Connects the shared currency picker to the buying flow. The picker's state object supplies the
 * currencies and its `buy` method, and the hook adds a heading block and a press handler to the
 * picker's own props. A press runs `buy` first, and only a result with parameters leads on to the
 * receive screen.
 */
import { variance } from "common/views";
import { type CurrencySelectionItem, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { EXTRA_BOTTOM_OFFSET } from "ui";
import { useCurrencyPicker } from "../../../parts";
import type { PhoneScreenProps, WidePageProps } from "../../../way";
import { SelectionForBuyCryptoBindingState } from "./SelectionForBuyCryptoBindingState";

/** What the picker shows and does in either layout. */
export function usePromptBuyCrypto(
  screen: PhoneScreenProps<"PromptBuyCrypto"> | WidePageProps<"PromptBuyCrypto">,
) {
  const { navigation } = screen;
  const { state, picker } = useCurrencyPicker(SelectionForBuyCryptoBindingState, screen);
  // The picker's props are spread first, so the keys below win over any of the same name.
  return {
    ...picker,
    currencies: state.currencies,
    Details: <ExtraDetails />,
    extra: { bottom: EXTRA_BOTTOM_OFFSET },
    onCurrencyPress: async (item: CurrencySelectionItem) => {
      const params = await state.buy(item);
      // `buy` is asynchronous, so the user may have left by the time it finishes. Without the
      // focus check, a late result would pull them away from wherever they went.
      if (params && navigation.isFocused()) {
        navigation.navigate("ShowQrToReceiveCrypto", params);
      }
    },
  };
}

const ExtraDetails = observer(function ExtraDetails() {
  const strings = useStrings();
  return (
    <Block>
      <Title accessibilityRole="header">{strings["buyCrypto.select"]}</Title>
      <Description>{strings["buyCrypto.selectDesc"]}</Description>
    </Block>
  );
});

const Block = variance(View)(() => ({ root: { gap: 5, padding: 20 } }));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 18, color: palette.textMain },
}));

const Description = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 14, color: palette.textAdditional2 },
}));
