import { useRoot } from "core";
import { when } from "mobx";
import { useEffect } from "react";
import { PendingRedirectionScreen } from "./redirectionScreens";

/** Handles a scanned link whose only purpose is to open the app. */
export function QrRedirectContainer({ navigateToRoot }: { navigateToRoot: () => void }) {
  const { appStateHelper } = useRoot();
  useEffect(
    () => when(() => appStateHelper.isReadyToMakeRequests, navigateToRoot),
    [appStateHelper, navigateToRoot],
  );
  return <PendingRedirectionScreen onCancel={navigateToRoot} />;
}
