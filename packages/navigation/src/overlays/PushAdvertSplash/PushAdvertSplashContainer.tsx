import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useMemo } from "react";
import { area } from "../../loading";
import type { PushAdvertAction } from "./PushAdvertSplashScreen";

const PushAdvertSplashScreen = area(() => import("../notices"))("PushAdvertSplashScreen");

/** The advert that the server has just sent, if any. */
export const PushAdvertSplashContainer = observer(function PushAdvertSplashContainer() {
  const { advertHelper, location, pushAdvert } = useRoot();
  const { advert } = pushAdvert;
  const context = useMemo(() => advert && advertHelper.localizeAndPickImages(advert), [advertHelper, advert]);
  const onButtonActionPress = async ({ link }: PushAdvertAction) => {
    if (link) {
      await location.open(link).catch(() => {
        // Nothing on this device opens it. The advert goes all the same.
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
