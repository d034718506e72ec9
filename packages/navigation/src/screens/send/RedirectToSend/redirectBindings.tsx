/*
 * Gives the redirect containers their navigation: a way home for both, and for payment links also
 * a reset of the root to the prepared routes.
 */
import { commonToLarge, commonToSmall, useRoot } from "core";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { QrRedirectContainer } from "./QrRedirectContainer";
import { RedirectToSendContainer } from "./RedirectToSendContainer";

export function RedirectToSendBinding({ route: { params } }: ScreenProps<"RedirectToSend">) {
  // The common routes have to be converted to the current layout before the reset. If the
  // container has no `ref`, nothing is reset.
  const { layoutHelperState, navigationContainer } = useRoot();
  return (
    <RedirectToSendContainer
      params={params}
      resetRoot={(routes) =>
        navigationContainer.ref?.resetRoot(
          layoutHelperState.isLarge ? commonToLarge(routes) : commonToSmall(routes),
        )
      }
      listWallets={useAppNavigation().home}
    />
  );
}

export function QrRedirectBinding() {
  return <QrRedirectContainer navigateToRoot={useAppNavigation().home} />;
}
