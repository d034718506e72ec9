import { reportUnexpectedError } from "common";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { AuthErrorScreen } from "../../../parts/AuthErrorScreen";
import { LogButton } from "../LogButton";

/** Shown if the user took too long between two steps of the sign-in. */
export const TokenExpiredErrorBinding = observer(function TokenExpiredErrorBinding() {
  const { deviceInfo, expiredTokenRecovery } = useRoot();
  const strings = useStrings();
  // If the recovery fails, another screen already shows the error.
  const recover = () => void expiredTokenRecovery.recover().catch(reportUnexpectedError);
  return (
    <AuthErrorScreen
      appVersion={deviceInfo.getAppVersionWithBuildNumber()}
      errorMessage={strings.timeForLoginExpired}
      errorDescription={strings["restartTheAppAndRetry(1)"]}
      cancelText={strings.okGotIt}
      onCancel={recover}
      onBack={recover}
      LogButton={LogButton}
    />
  );
});
