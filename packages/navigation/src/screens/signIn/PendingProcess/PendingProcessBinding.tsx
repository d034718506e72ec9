import { FULFILLED } from "common";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { LogButton } from "../LogButton";
import { PendingRequestScreen } from "./PendingRequestScreen";

interface Props {
  route: { name: "PendingAuth" | "PendingConnection" };
}

/** Shown while the user waits to be signed in, connected or signed out. */
export const PendingProcessBinding = observer(function PendingProcessBinding({ route: { name } }: Props) {
  const { authHelper, authState, bootSplash, connectionSpawner, deviceInfo } = useRoot();
  const strings = useStrings();
  const isConnecting = name === "PendingConnection";
  const cancel = () => {
    void (isConnecting
      ? connectionSpawner.giveUpConnection()
      : authHelper.signOut({ reason: "PendingAuthBinding" }));
  };
  // A sign-in step in progress can't be cancelled, but it ends on its own.
  const canCancel = isConnecting || authState.latest?.status === FULFILLED;
  const title = authHelper.isSigningOut ? "qrCodeScreen.canAskTitle" : "waitingAuthScreen.title";
  return (
    <PendingRequestScreen
      title={strings[isConnecting ? "waitingAuthScreen.pending" : title]}
      appVersion={deviceInfo.getAppVersionWithBuildNumber()}
      isReadyToShown={bootSplash.completed}
      onCancel={canCancel ? cancel : undefined}
      LogButton={LogButton}
    />
  );
});
