import { useRoot } from "core";
import { when } from "mobx";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { lazyScreens } from "../../loading";
import { UpdateAppStoreImpl } from "./UpdateAppStore";
import { useUpdateAppBodyText } from "./useUpdateAppBodyText";

const UpdateAppView = lazyScreens(() => import("../lazyOverlays"))("UpdateAppView");

/** Checks for an update once after each start of the app, as soon as the user is signed in. */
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
      // Close the prompt when this component unmounts, because other prompts wait until it is closed.
      store.closeUpdateAppView();
    };
  }, [root, store]);
  // Hide the prompt while the user has to sign in.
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
