import type { Wallet } from "api";
import { isEnoughMoneyForSendOrExchange } from "common";
import { reaction } from "mobx";
import { useEffect } from "react";
import { useNavigationGetIsFocused } from "ui";
import {
  type PhoneScreenProps,
  replaceScreen,
  useCanOpen,
  useKeepTyped,
  type WidePageProps,
} from "../../../way";
import { type ConfirmationParams, usePromptOutputAddressBindingState } from "../form";

type Screen = PhoneScreenProps<"PromptOutputAddress"> | WidePageProps<"PromptOutputAddress">;
export type SendForm = ReturnType<typeof useSendForm>;

/** The form of either layout. The layouts differ in the step that follows. For observing views. */
export function useSendForm(
  { navigation, route: { params } }: Screen,
  onGoOn: (next: ConfirmationParams, isFeeChosen: boolean) => void,
) {
  const state = usePromptOutputAddressBindingState(params);
  const canOpen = useCanOpen();
  useGoToCurrencyScreenIfNotMoney(navigation, state.wallet);
  const save = () => navigation.setParams(state.params);
  useKeepTyped(save);
  return {
    state,
    onNetworkPress: () => {
      save();
      navigation.navigate("PromptOutputNetwork", state.params);
    },
    onScanPress: canOpen("ScanQrCodeScanner")
      ? () => {
          // The scanner fills in the address and leaves the rest as the route says.
          save();
          navigation.navigate("ScanQrCodeScanner");
        }
      : undefined,
    /** Tells whether it went on. */
    onSubmit: async (): Promise<boolean> => {
      const next = await state.submit();
      if (!next || !navigation.isFocused()) {
        return false;
      }
      save();
      // The fee of the confirmation that he came from still does.
      onGoOn(next, state.isEditable && next.fee === params.fee);
      return true;
    },
  };
}

/** There is nothing to send from an empty wallet. Once the money is on its way, that is no surprise. */
function useGoToCurrencyScreenIfNotMoney(navigation: Screen["navigation"], wallet: Wallet | undefined): void {
  const canOpen = useCanOpen();
  const getIsFocused = useNavigationGetIsFocused();
  const isEmpty = wallet !== undefined && !isEnoughMoneyForSendOrExchange(wallet);
  const { id: walletId, currency: currencyCode } = wallet ?? {};
  useEffect(
    () =>
      reaction(
        () => isEmpty && getIsFocused(),
        (isDue) => {
          if (isDue && walletId !== undefined && currencyCode !== undefined && canOpen("ShowWallet")) {
            replaceScreen(navigation, "ShowWallet", { walletId, currencyCode });
          }
        },
        { fireImmediately: true },
      ),
    [isEmpty, walletId, currencyCode, getIsFocused, canOpen, navigation],
  );
}
