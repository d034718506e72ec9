import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { AuthErrorScreen } from "../../../parts/AuthErrorScreen";
import { LogButton } from "../LogButton";

/** Asks the user to close this copy of the app, because another one is already open. */
export const PreCloseMessageBinding = observer(function PreCloseMessageBinding() {
  const { deviceInfo, telegramMiniApp } = useRoot();
  const strings = useStrings();
  const close = () => void telegramMiniApp.closeThisInstance();
  return (
    <AuthErrorScreen
      appVersion={deviceInfo.getAppVersionWithBuildNumber()}
      errorMessage={strings["preCloseWindow.title"]}
      errorDescription={strings["preCloseWindow.description"]}
      cancelText={strings["preCloseWindow.button"]}
      onCancel={close}
      onBack={close}
      LogButton={LogButton}
    />
  );
});
