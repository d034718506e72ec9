/*
 * Prepares the props for the list of wallets that starts a withdrawal. `useCurrencyPicker` gets
 * the state class and returns the state together with general picker props, to which the hook adds
 * the currencies, a press handler and a footer. A press looks up the default output entry of the
 * wallet and opens the address form with it.
 */
import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { type CurrencySelectionItem, getDefaultAddressParams, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View, type ViewStyle } from "react-native";
import { Heading, useIsExchangeAllowed, WalletActionKind } from "ui";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { CurrencyListItem, useCurrencyPicker } from "../../../parts";
import { SelectionForSendBindingState } from "./SelectionForSendBindingState";

/** The first step of sending, in both layouts: choosing a wallet. Only use this in observer components. */
export function usePromptCryptoToSendContainer(screen: ScreenProps<"PromptCryptoToSend">) {
  const appNavigation = useAppNavigation();
  const { state, picker } = useCurrencyPicker(SelectionForSendBindingState, screen);
  const { isExchangeAllowed } = useIsExchangeAllowed();
  // `picker` is spread first, so the entries below win over any of the same name in it.
  return {
    ...picker,
    currencies: state.currencies,
    onCurrencyPress: ({ walletId }: CurrencySelectionItem) => {
      // An item may have no wallet, and a wallet may have no default entry. In both cases the
      // press does nothing, because the address form would lack its starting values.
      const entry = walletId === undefined ? undefined : state.getDefaultOutCurrency(walletId);
      if (walletId !== undefined && entry) {
        // An address that came with the route is handed on, so that choosing a wallet doesn't lose
        // it.
        appNavigation.open("PromptOutputAddress", {
          walletId,
          addressTo: screen.route.params?.addressTo,
          ...getDefaultAddressParams(entry),
        });
      }
    },
    ListFooter: isExchangeAllowed ? (
      <SelectionAdditionalOptions
        onExchangePress={() => appNavigation.open("PromptSourceCryptoToExchange")}
      />
    ) : undefined,
  };
}

/** Suggests an exchange, in case the user doesn't have the coin that they want to send. */
const SelectionAdditionalOptions = observer(function SelectionAdditionalOptions({
  onExchangePress,
}: {
  onExchangePress: () => void;
}) {
  const strings = useStrings();
  return (
    <Options>
      <Title>{strings["selectionForSendScreen.additionOptions"]}</Title>
      <Choice>
        <CurrencyListItem
          type={WalletActionKind.Exchange}
          smallCard
          single
          dataSet={{ app: "currency-item" }}
          onPress={onExchangePress}
        />
      </Choice>
    </Options>
  );
});

const Options = variance(View)(() => ({ root: { gap: 12, paddingVertical: 20 } }));

/**
 * At the wide breakpoint the entry takes half of the width. Otherwise no style applies.
 */
const Choice = variance(View)(({ mediaQuery }) => ({
  root: mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { flexDirection: "row", width: "50%" } }),
}));

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), paddingHorizontal: 15, fontSize: 16, color: palette.textMain },
}));
