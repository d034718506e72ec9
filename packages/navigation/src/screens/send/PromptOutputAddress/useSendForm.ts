import type { Wallet } from "api";
import { isEnoughMoneyForSendOrExchange } from "common";
import { type ScreenProps, useAppNavigation, useLeaveWhen, useSaveDraft } from "../../../appNavigation";
import { type ConfirmationParams, usePromptOutputAddressBindingState } from "../form";

export type SendForm = ReturnType<typeof useSendForm>;

/** The form of either layout. The layouts differ in the step that follows. For observing views. */
export function useSendForm(
  { navigation, route: { params } }: ScreenProps<"PromptOutputAddress">,
  onGoOn: (next: ConfirmationParams, isFeeChosen: boolean) => void,
) {
  const state = usePromptOutputAddressBindingState(params);
  const way = useAppNavigation();
  useGoToCurrencyScreenIfNotMoney(state.wallet);
  const save = () => way.keep(state.params);
  useSaveDraft(save);
  return {
    state,
    onNetworkPress: () => {
      save();
      // Without it the choice leads back here, also where the confirmation has opened the form.
      const { isEditable: _, ...known } = state.params;
      way.open("PromptOutputNetwork", known);
    },
    onScanPress: () => {
      // The scanner fills in the address and leaves the rest as the route says.
      save();
      way.open("ScanQrCodeScanner");
    },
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
function useGoToCurrencyScreenIfNotMoney(wallet: Wallet | undefined): void {
  const way = useAppNavigation();
  const isEmpty = wallet !== undefined && !isEnoughMoneyForSendOrExchange(wallet);
  useLeaveWhen(isEmpty, () => {
    if (wallet) {
      way.replace("ShowWallet", { walletId: wallet.id, currencyCode: wallet.currency });
    }
  });
}
