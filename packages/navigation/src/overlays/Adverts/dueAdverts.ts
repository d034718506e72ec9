import type { AdVisibilityStateService, SpotState } from "common";

interface AdvertRoot {
  readonly adVisibilityState: AdVisibilityStateService;
  readonly layoutHelperState: { readonly isLarge: boolean };
}

/** The advert spots of the current layout, in order of priority. */
function getSpotsOfLayout({ adVisibilityState: spots, layoutHelperState }: AdvertRoot): SpotState[] {
  return layoutHelperState.isLarge
    ? [spots.splashDesktop, spots.newModalDesktop, spots.installNativeDesktop]
    : [spots.splashMobile, spots.newModalMobile, spots.installNativeMobile, spots.installTelegramMobile];
}

/** Returns the advert to show, if there is one. Observable. */
export function getDueAdvert(root: AdvertRoot) {
  return getSpotsOfLayout(root).find(({ adToDisplay }) => adToDisplay)?.adToDisplay;
}

/** Hides all adverts that are due. Otherwise the next one would appear as soon as the user closes the first. */
export async function hideDueAdverts(root: AdvertRoot, time: number): Promise<void> {
  for (const spot of getSpotsOfLayout(root)) {
    if (spot.adToDisplay) {
      await spot.hideAd(time);
    }
  }
}
