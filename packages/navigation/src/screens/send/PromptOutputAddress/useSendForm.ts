import type { Wallet } from "api";
import { isEnoughMoneyForSendOrExchange } from "common";
import { useCallback } from "react";
import { type ScreenProps, useAppNavigation, useLeaveScreenWhen, useSaveDraft } from "../../../appNavigation";
import { type ConfirmationParams, usePromptOutputAddressBindingState } from "../form";

export type SendForm = ReturnType<typeof useSendForm>;

/**
 * Returns the data and the handlers for the send form, in both layouts. The next step depends on the layout, so the
 * caller provides `openNextStep`. Only use this in observer components.
 */
export function useSendForm(
  { navigation, route: { params } }: ScreenProps<"PromptOutputAddress">,
  openNextStep: (next: ConfirmationParams, hasKeptFee: boolean) => void,
) {
  const state = usePromptOutputAddressBindingState(params);
  const appNavigation = useAppNavigation();
  useGoToCurrencyScreenIfNotMoney(state.wallet);
  const save = useCallback(() => appNavigation.saveInRoute(state.draft), [appNavigation, state]);
  useSaveDraft(save);
  return {
    state,
    save,
    onNetworkPress: () => {
      save();
      // Leave out `isEditable`, so that choosing a network returns to this form, even if the user came here from the
      // confirmation.
      const { isEditable: _, ...known } = state.draft;
      appNavigation.open("PromptOutputNetwork", known);
    },
    onScanPress: () => {
      // Save the form in the route first, because the scanner adds the scanned address and amount to the parameters
      // that are already there.
      save();
      appNavigation.open("ScanQrCodeScanner");
    },
    /** Resolves to `true` if the next step was opened. */
    onSubmit: async (): Promise<boolean> => {
      const next = await state.submit();
      if (!next || !navigation.isFocused()) {
        return false;
      }
      save();
      // The user doesn't have to choose the fee again if they came from the confirmation and the fee is still the same.
      openNextStep(next, state.isEditable && next.fee === params.fee);
      return true;
    },
  };
}

/**
 * Opens the wallet's own screen if the wallet is empty. There is no message, because the user may just have sent
 * everything.
 */
function useGoToCurrencyScreenIfNotMoney(wallet: Wallet | undefined): void {
  const appNavigation = useAppNavigation();
  const isEmpty = wallet !== undefined && !isEnoughMoneyForSendOrExchange(wallet);
  useLeaveScreenWhen(isEmpty, () => {
    if (wallet) {
      appNavigation.replace("ShowWallet", { walletId: wallet.id, currencyCode: wallet.currency });
    }
  });
}
