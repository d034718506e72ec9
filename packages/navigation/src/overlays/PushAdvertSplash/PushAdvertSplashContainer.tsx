import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { lazyScreens } from "../../loading";
import type { PushAdvertAction } from "./PushAdvertSplashScreen";

const PushAdvertSplashScreen = lazyScreens(() => import("../lazyOverlays"))("PushAdvertSplashScreen");

/** Shows the advert that the server has just sent, if there is one. */
export const PushAdvertSplashContainer = observer(function PushAdvertSplashContainer() {
  const { advertHelper, location, pushAdvert } = useRoot();
  const { advert } = pushAdvert;
  const context = useMemo(() => advert && advertHelper.localizeAndPickImages(advert), [advertHelper, advert]);
  const onButtonActionPress = async ({ link }: PushAdvertAction) => {
    if (link) {
      await location.open(link).catch(() => {
        // Nothing on this device can open the link. Close the advert anyway.
      });
    }
    pushAdvert.close();
  };
  return context ? (
    <PushAdvertSplashScreen
      context={context}
      onButtonActionPress={onButtonActionPress}
      onClose={() => pushAdvert.close()}
    />
  ) : null;
});
