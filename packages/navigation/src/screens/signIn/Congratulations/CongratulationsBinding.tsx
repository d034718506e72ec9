/*
 * Connects the congratulations screen to the app: it gives success haptics when the screen opens
 * and calls authHelper.touch() when the user moves on.
 */
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { CongratulationsScreen } from "./CongratulationsScreen";

/** Welcomes a user whose account has just been created. */
export const CongratulationsBinding = observer(function CongratulationsBinding() {
  const { authHelper, deviceInfo, haptics } = useRoot();
  // The void keeps the effect from returning a value that React would take for a cleanup function.
  useEffect(() => void haptics.notification("success"), [haptics]);
  return (
    <CongratulationsScreen
      appVersion={deviceInfo.getAppVersionWithBuildNumber()}
      goToApp={() => void authHelper.touch()}
    />
  );
});
