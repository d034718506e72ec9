/*
 * The screen finds the wallet named in the route, puts its currency code into the header and gets
 * the state of its limits from `useWalletLimits`. It passes that state to `CurrencyLimitScreen`,
 * together with actions that open further steps through the app navigation.
 */
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ScreenProps } from "../../../appNavigation";
import { useAppNavigation } from "../../../appNavigation";
import { createLimitInfoActions } from "../limitActions";
import { useSetHeaderTitle } from "../useSetHeaderTitle";
import { useWalletLimits } from "../useWalletLimits";
import { CurrencyLimitScreen } from "./CurrencyLimitScreen";

export const ShowLimitBinding = observer(function ShowLimitBinding({
  route: {
    params: { walletId },
  },
}: ScreenProps<"ShowLimit">) {
  const code = useRoot().walletStore.getWalletById(walletId)?.currency;
  const title = useStrings()["screenTitle.currencyLimit"];
  // The title stays empty until the wallet's currency is known.
  useSetHeaderTitle(code ? title.replace("{name}", () => code) : "");
  const state = useWalletLimits(walletId);
  const appNavigation = useAppNavigation();
  // `hasLimits` also counts a limit that waits for activation, so a single pending daily limit
  // already makes `perOnePeriodOnly` true. It is read on each render, so the actions follow the
  // state after a refresh.
  return (
    <CurrencyLimitScreen
      state={state}
      actions={createLimitInfoActions(
        { walletId, currency: code ?? "", perOnePeriodOnly: state.hasLimits },
        appNavigation.open,
      )}
    />
  );
});
