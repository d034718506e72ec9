import type { ErrorObject } from "common";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useGoToSupport } from "ui";
import { AuthErrorScreen, getErrorContent } from "../../../parts/AuthErrorScreen";
import { LogButton } from "../LogButton";
import { CommonErrorReason, type ErrorButtonAction, getErrorExplanation } from "./getErrorExplanation";

/** Maps each error screen to the text that says what has failed. */
const STAGES = {
  AuthError: "exception.stage.auth01",
  AccountStoreError: "exception.stage.auth02",
  ConnectionError: "exception.stage.auth03",
  CriticalError: "exception.stage.auth04",
} as const;

interface Props {
  route: { name: keyof typeof STAGES; params: { error: ErrorObject } };
}

/** Explains why the user can't use the app, and lets them try again, sign out or contact support. */
export const CommonErrorBinding = observer(function CommonErrorBinding({ route: { name, params } }: Props) {
  const root = useRoot();
  const strings = useStrings();
  const goToSupport = useGoToSupport();
  const { error } = params;
  const { reason, message, description, content, button, buttonAction, secondButton } = getErrorExplanation(
    error,
    root.authHelper.clockDistance,
  );

  const tryAgain = () => {
    if (name === "ConnectionError") {
      void root.connectionSpawner.tryConnection();
    } else {
      root.criticalErrorState.clear();
      // Calls that failed while this screen covered the app are repeated now, so don't also ask the user whether to
      // repeat them.
      root.rpcTimeoutErrorVisibility.reset();
      root.connectionCheck.reloadScreens();
      void root.authHelper.reset();
    }
  };
  const buttonActions: Record<ErrorButtonAction, () => void> = {
    tryAgain,
    signOut: () =>
      void root.authHelper.signOut({ reason: `CommonErrorBinding - ${CommonErrorReason[reason]}` }),
    clear: root.criticalErrorState.clear,
    goToSupport,
  };

  return (
    <AuthErrorScreen
      appVersion={root.deviceInfo.getAppVersionWithBuildNumber()}
      errorMessage={strings[message]}
      errorDescription={description && strings[description]}
      errorContent={
        reason === CommonErrorReason.Unknown
          ? (content ?? getErrorContent(root, error, STAGES[name]))
          : undefined
      }
      cancelText={strings[button]}
      onCancel={buttonActions[buttonAction]}
      onBack={buttonActions.signOut}
      backLabel={strings["authErrorScreen.resignOut"]}
      isMaintenance={reason === CommonErrorReason.Maintenance}
      nextText={secondButton && strings[secondButton.title]}
      onNext={secondButton && buttonActions[secondButton.buttonAction]}
      LogButton={LogButton}
    />
  );
});
