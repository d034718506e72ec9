/*
 * Picks the advert that is due in the current layout, localizes it and hands it to the component
 * registered for its spot. As an observer, it renders again when the due advert changes, so
 * closing one through `hideAd` also removes it from the screen. The components load lazily.
 */
import type { AdvertSpot } from "api";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { type ComponentType, useCallback, useMemo } from "react";
import { lazyScreens } from "../../loading";
import { getDueAdvert, hideDueAdverts } from "./dueAdverts";
import type { SpotBindingProps } from "./useAdvertProps";

const notices = lazyScreens(() => import("../lazyOverlays"));
const SplashSpotBinding = notices("SplashSpotBinding");
const NewModalSpotBinding = notices("NewModalSpotBinding");
const InstallNativeSpotBinding = notices("InstallNativeSpotBinding");
const InstallTelegramSpotBinding = notices("InstallTelegramSpotBinding");

/**
 * Partial, because a spot may have no component. An advert for such a spot renders nothing.
 */
const bindings: Partial<Record<AdvertSpot, ComponentType<SpotBindingProps>>> = {
  splash_mobile: SplashSpotBinding,
  splash_desktop: SplashSpotBinding,
  new_modal_mobile: NewModalSpotBinding,
  new_modal_desktop: NewModalSpotBinding,
  install_native_mobile: InstallNativeSpotBinding,
  install_native_desktop: InstallNativeSpotBinding,
  install_telegram_mobile: InstallTelegramSpotBinding,
};

/** Shows the advert that is due, if there is one. */
export const ModalStack = observer(function ModalStack() {
  const root = useRoot();
  const advert = getDueAdvert(root);
  // Memoized so that the component gets the same `context` object until the advert or the root
  // changes.
  const context = useMemo(() => advert && root.advertHelper.localizeAndPickImages(advert), [root, advert]);
  const hideAd = useCallback((time: number) => hideDueAdverts(root, time), [root]);
  const Binding = advert && bindings[advert.spot];
  return Binding && context ? (
    // Render a new bottom sheet for each advert, because a sheet that the user has closed stays closed.
    <Binding key={`${advert.spot} ${advert.id}`} context={context} hideAd={hideAd} />
  ) : null;
});
