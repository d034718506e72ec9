import { UNKNOWN_ERROR } from "common";
import { RouteKind, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { AuthErrorScreen, getErrorContent } from "../parts/AuthErrorScreen";
import { useErrorAnalytics } from "./useErrorAnalytics";

interface Props {
  /** The thrown value, which may be of any type. */
  error: unknown;
  resetError: () => void;
}

/** Replaces the whole user interface with an error screen after a view has thrown an error. */
export const RenderErrorsHandler = observer(function RenderErrorsHandler({ error, resetError }: Props) {
  const root = useRoot();
  const strings = useStrings();
  useErrorAnalytics(error);
  const retry = () => {
    // Restart the navigation with the list of wallets, instead of the screen that failed.
    root.navigationContainerState.setState([{ route: { kind: RouteKind.LIST_WALLETS_ROUTE } }]);
    resetError();
  };
  const description = error instanceof Error ? error.message : String(error);
  return (
    <AuthErrorScreen
      appVersion={root.deviceInfo.getAppVersionWithBuildNumber()}
      errorMessage={strings["authErrorScreen.title"]}
      errorDescription={strings["authErrorScreen.caption"]}
      errorContent={getErrorContent(
        root,
        { kind: UNKNOWN_ERROR, raw: error, description },
        "exception.stage.render01",
      )}
      cancelText={strings["authErrorScreen.tryAgain"]}
      onCancel={retry}
      onBack={retry}
    />
  );
});
