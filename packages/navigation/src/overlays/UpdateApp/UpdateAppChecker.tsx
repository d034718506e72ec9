import { RouteKind, useRoot } from "core";
import { reaction, when } from "mobx";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { area } from "../../loading";
import { UpdateAppStoreImpl } from "./UpdateAppStore";
import { useUpdateAppBodyText } from "./useUpdateAppBodyText";

const UpdateAppView = area(() => import("../notices"))("UpdateAppView");

/** Asks once in each run, as soon as the user is in. */
export const UpdateAppChecker = observer(function UpdateAppChecker() {
  const root = useRoot();
  const [store] = useState(() => new UpdateAppStoreImpl(root));
  const texts = useUpdateAppBodyText();
  useEffect(() => {
    const stop = when(
      () => root.appStateHelper.isReadyToShowUserInterface && root.navigationContainer.ref !== undefined,
      store.checkAppVersion,
    );
    return () => {
      stop();
      // Other questions wait for the end of this one.
      store.closeUpdateAppView();
    };
  }, [root, store]);
  // On other screens the user may have left only to copy a code or an address, and would lose what he has typed.
  useEffect(
    () =>
      reaction(
        () =>
          root.appStateHelper.isReadyToShowUserInterface &&
          root.navigationContainerState.latestState?.at(-1)?.route.kind === RouteKind.LIST_WALLETS_ROUTE,
        (isAtHome) => root.appUpdates.allowInstall(isAtHome),
        { fireImmediately: true },
      ),
    [root],
  );
  // It waits while a sign-in is due.
  return store.shouldShowUpdateAppView && root.appStateHelper.isReadyToShowUserInterface ? (
    <UpdateAppView
      {...texts}
      onButtonClick={() => {
        void store.updateApp();
        store.closeUpdateAppView();
      }}
      onClose={store.closeUpdateAppView}
    />
  ) : null;
});
