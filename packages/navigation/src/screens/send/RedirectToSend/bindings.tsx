/*
 * Connects the redirect containers to the navigation by passing them callbacks, so that they don't
 * touch the navigation container themselves.
 */
import { commonToLarge, commonToSmall, useRoot } from "core";
import { type ScreenProps, useWay } from "../../../way";
import { QrRedirectContainer } from "./QrRedirectContainer";
import { RedirectToSendContainer } from "./RedirectToSendContainer";

export function RedirectToSendBinding({ route: { params } }: ScreenProps<"RedirectToSend">) {
  // `isLarge` is read when the routes arrive, not when this renders, so they're converted for the
  // layout in use at that moment.
  const { layoutHelperState, navigationContainer } = useRoot();
  return (
    <RedirectToSendContainer
      params={params}
      resetRoot={(routes) =>
        navigationContainer.ref?.resetRoot(
          layoutHelperState.isLarge ? commonToLarge(routes) : commonToSmall(routes),
        )
      }
      listWallets={useWay().home}
    />
  );
}

export function QrRedirectBinding() {
  return <QrRedirectContainer navigateToRoot={useWay().home} />;
}
