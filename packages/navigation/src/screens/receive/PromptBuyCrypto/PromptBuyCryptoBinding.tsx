/*
 * Lets the user pick a crypto currency to buy, and then opens the screen with the QR code.
 * `useCurrencyPicker` provides the state and the common props of the list, and the state provides
 * the priced currencies. A press goes to `state.buy`, whose result becomes the parameters of the
 * next screen.
 */
import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View, type ViewStyle } from "react-native";
import { EXTRA_BOTTOM_OFFSET, Heading } from "ui";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { SelectionForAddScreen, useCurrencyPicker } from "../../../parts";
import { SelectionForBuyCryptoBindingState } from "./SelectionForBuyCryptoBindingState";

export const PromptBuyCryptoBinding = observer(function PromptBuyCryptoBinding(
  screen: ScreenProps<"PromptBuyCrypto">,
) {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const { state, picker } = useCurrencyPicker(SelectionForBuyCryptoBindingState, screen);
  // The props after `{...picker}` replace those of the same name in it, so the spread has to stay
  // first.
  return (
    <SelectionForAddScreen
      {...picker}
      currencies={state.currencies}
      title=""
      backTitle={strings["buyCrypto.title"]}
      Details={<ExtraDetails />}
      extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
      onBack={appNavigation.back}
      onCurrencyPress={async (item) => {
        // `buy` may have to create or unhide a wallet first, so the next screen has to wait for
        // its parameters. If there are none, the user stays on the list.
        const params = await state.buy(item);
        if (params) {
          appNavigation.open("ShowQrToReceiveCrypto", params);
        }
      }}
    />
  );
});

const ExtraDetails = observer(function ExtraDetails() {
  const strings = useStrings();
  return (
    <Block>
      <Title>{strings["buyCrypto.select"]}</Title>
      <Description>{strings["buyCrypto.selectDesc"]}</Description>
    </Block>
  );
});

/**
 * In the wide layout only the side padding and the borders go. The padding of 20 above and below
 * remains, because `paddingHorizontal` overrides `padding` just for the sides.
 */
const Block = variance(View)(({ palette, mediaQuery }) => ({
  root: {
    gap: 5,
    padding: 20,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: palette.uiSecondary,
    ...mediaQuery<ViewStyle>({
      [LG_BREAKPOINT]: { paddingHorizontal: 0, borderTopWidth: 0, borderBottomWidth: 0 },
    }),
  },
}));

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 18, color: palette.textMain },
}));

const Description = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 14, color: palette.textAdditional2 },
}));
