/*
 * Supplies DebugScreen with data and actions, so that the screen itself needs no access to the
 * root. Ways to other screens and the height of the tab bar come in as props, log actions from
 * useLogExporter, and the storage tools from a DebugPanelState. Being an observer, it renders
 * again when the log switch or the storage content changes, and passes the new values down.
 */
import { useLogExporter, useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { DebugPanelState } from "./DebugPanelState";
import { DebugScreen, type DebugWays } from "./DebugScreen";

/**
 * Index range 0 to 3 for the random pick in showFlashMessage.
 */
const VARIANTS = ["primary", "success", "info", "danger"] as const;

export const DebugContainer = observer(function DebugContainer(props: DebugWays) {
  const root = useRoot();
  // Created on the first render and kept, since it holds the storage content between renders.
  const [state] = useState(() => new DebugPanelState(root));
  const logActions = useLogExporter();
  const [installReferrer, setInstallReferrer] = useState("");
  // Runs after mounting; until the answer comes the screen gets an empty string.
  useEffect(() => {
    void root.installReferrerIdentification.getInstallReferrer().then(setInstallReferrer);
  }, [root]);

  // The screen passes its text in on a press, and blank text ends here.
  const openInnerLink = (link: string) => {
    if (link.trim() === "") {
      return;
    }
    // "ListLogs?page=2" gives the name "ListLogs" and the params { page: "2" }; values stay
    // strings.
    const [name = "", query = ""] = link.split("?");
    try {
      root.navigationContainer.ref?.navigate(name, Object.fromEntries(new URLSearchParams(query)));
    } catch {
      // Only for what is thrown synchronously while parsing or navigating.
      root.alert.alert("Invalid link format");
    }
  };

  // The named props come after both spreads, so they win if a name occurs twice.
  return (
    <DebugScreen
      {...props}
      {...logActions}
      isLogEnabled={root.debug.logEnabled}
      toggleLog={() => root.debug.toggleLog()}
      installReferrer={installReferrer}
      signIn={(pin, token, deviceId) => void root.authHelper.signInByRefreshToken(pin, token, deviceId)}
      signOut={() => void root.authHelper.signOut({ reason: "DebugScreen" })}
      showFlashMessage={() =>
        root.flashMessage.showMessage({
          title: "Test message",
          text: `Test ${"long ".repeat(14)}message text `,
          timeout: 100_000,
          variant: VARIANTS[Math.floor(Math.random() * VARIANTS.length)],
        })
      }
      crash={() => root.manualTestHelper.nativeCrash()}
      raiseServerError={() => void root.tovrinWalletJsonRpcClient.call("error", undefined)}
      plainStorage={state.plainStorage}
      showPlainStorage={() => void state.showPlainStorage()}
      clearPlainStorage={() => void state.clearPlainStorage()}
      clearSecureStorage={() => void state.clearSecureStorage()}
      disableDebug={() => root.debug.disableDebug()}
      disconnect={() => void root.connection.disconnect()}
      // It handles its failures, of which the panel tells nothing.
      openLink={(link) => void root.location.open(link)}
      openInnerLink={openInnerLink}
    />
  );
});
