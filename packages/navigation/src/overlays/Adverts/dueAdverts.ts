import type { AdVisibilityStateService, SpotState } from "common";

interface AdvertRoot {
  readonly adVisibilityState: AdVisibilityStateService;
  readonly layoutHelperState: { readonly isLarge: boolean };
}

/** Those of the layout on show, the one that goes first in front. */
function getSpotsOfLayout({ adVisibilityState: spots, layoutHelperState }: AdvertRoot): SpotState[] {
  return layoutHelperState.isLarge
    ? [spots.splashDesktop, spots.newModalDesktop, spots.installNativeDesktop]
    : [spots.splashMobile, spots.newModalMobile, spots.installNativeMobile, spots.installTelegramMobile];
}

/** Observable. */
export function getDueAdvert(root: AdvertRoot) {
  return getSpotsOfLayout(root).find(({ adToDisplay }) => adToDisplay)?.adToDisplay;
}

/** Who closes one advert has had enough of them: the next in line doesn't take its place. */
export async function hideDueAdverts(root: AdvertRoot, time: number): Promise<void> {
  for (const spot of getSpotsOfLayout(root)) {
    if (spot.adToDisplay) {
      await spot.hideAd(time);
    }
  }
}
