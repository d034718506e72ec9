/*
 * Passes the chosen PIN to the sign-in, shows the loading indicator meanwhile, and signs out if
 * the user cancels.
 */
import { LoadingIndicatorStatus } from "common";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { CreatePinScreen, useConfirmPinTexts, useCreatePinTexts } from "../../../parts/PinScreen";

/** Lets a user without a PIN choose one, and signs them in with it. */
export const CreatePinBinding = observer(function CreatePinBinding() {
  const { authHelper, deviceInfo, loadingIndicator } = useRoot();
  const screenTexts = { create: useCreatePinTexts(), confirm: useConfirmPinTexts() };
  // signInBySetPin has to resolve even if the server refuses the PIN, because a rejection would
  // skip the line that hides the indicator.
  const signIn = async (pin: string) => {
    loadingIndicator.setLoadingStatus(LoadingIndicatorStatus.Active);
    await authHelper.signInBySetPin(pin);
    loadingIndicator.setLoadingStatus(LoadingIndicatorStatus.Inactive);
  };
  return (
    <CreatePinScreen
      appVersion={deviceInfo.getAppVersion()}
      screenTexts={screenTexts}
      onSuccess={signIn}
      onCancel={() => void authHelper.signOut({ reason: "CreatePinBinding" })}
    />
  );
});
