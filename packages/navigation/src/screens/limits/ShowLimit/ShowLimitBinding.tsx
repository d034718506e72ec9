import { CommonActions } from "@react-navigation/native";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { PhoneScreenProps } from "../../../helpers";
import { createLimitActions, type OpenLimitStep } from "../steps";
import { useHeaderTitle } from "../useHeaderTitle";
import { useWalletLimits } from "../useWalletLimits";
import { CurrencyLimitScreen } from "./CurrencyLimitScreen";

export const ShowLimitBinding = observer(function ShowLimitBinding({
  navigation,
  route: {
    params: { walletId },
  },
}: PhoneScreenProps<"ShowLimit">) {
  const code = useRoot().walletStore.getWalletById(walletId)?.currency;
  const title = useStrings()["screenTitle.currencyLimit"];
  useHeaderTitle(code ? title.replace("{name}", () => code) : "");
  const state = useWalletLimits(walletId);
  const open: OpenLimitStep = (name, params) => navigation.dispatch(CommonActions.navigate(name, params));
  return (
    <CurrencyLimitScreen
      state={state}
      actions={createLimitActions({ walletId, currency: code ?? "" }, open)}
    />
  );
});
