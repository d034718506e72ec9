import { type CurrencySelectionItem, useRoot } from "core";
import { observer } from "mobx-react-lite";
import { EXTRA_BOTTOM_OFFSET, useIsDimensions, useTabBarLayout } from "ui";
import { type ScreenProps, useAppNavigation, useLeaveScreenWhen } from "../../../appNavigation";
import { useCurrencyPicker } from "../../../parts";
import { SourcesForExchangeBindingState } from "../SelectionForExchangeBindingState";
import { SelectionForExchangeScreen } from "../SelectionForExchangeScreen";

/** The first step of an exchange: choosing the wallet to exchange from. */
export const PromptSourceCryptoToExchangeBinding = observer(function PromptSourceCryptoToExchangeBinding(
  screen: ScreenProps<"PromptSourceCryptoToExchange">,
) {
  const { state, picker } = useCurrencyPicker(SourcesForExchangeBindingState, screen);
  const appNavigation = useAppNavigation();
  // A link may have opened this screen before the server has reported that it offers no exchanges.
  useLeaveScreenWhen(useRoot().configExchange.exchangeConfig?.is_active === false, appNavigation.home);
  const isWide = useIsDimensions("lg");
  const { height } = useTabBarLayout();
  return (
    <SelectionForExchangeScreen
      {...picker}
      currencies={state.exchangeable}
      onCurrencyPress={({ walletId }: CurrencySelectionItem) => {
        if (walletId !== undefined) {
          appNavigation.open("PromptExchangeReceipt", { walletIdFrom: walletId });
        }
      }}
      extra={{ bottom: isWide ? EXTRA_BOTTOM_OFFSET : height }}
    />
  );
});
