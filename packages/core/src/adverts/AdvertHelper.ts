/*
 * Flattens an advert into plain strings that a screen can show, and returns the advert itself
 * alongside. Language and pixel ratio are read during the call, so a later change of either needs
 * a new call.
 */
import type { Advert, LocalizedText, SizedImages } from "api";
import { getLocalizedText, type UserPreferenceStateImpl } from "../localization";
import { pickSize } from "./pickSize";

const PIXEL_RATIOS = new Map([
  ["xs", 1],
  ["m", 2],
  ["l", 3],
  ["xl", 4],
]);

export interface LocalizedAdvert {
  text: { title: string; body: string; actions?: { title: string }[] };
  images: { image?: string; icon?: string };
  advert: Advert;
}

/** Picks an advert's texts for the user's language, and its images for the screen's pixel ratio. */
export class AdvertHelperImpl {
  constructor(
    private readonly root: {
      readonly deviceScreenState: { readonly pixelRatio: number };
      readonly userPreferenceState: Pick<UserPreferenceStateImpl, "languageCode">;
    },
  ) {}

  localizeAndPickImages(advert: Advert): LocalizedAdvert {
    return {
      text: {
        title: this._localize(advert.title),
        body: this._localize(advert.body),
        actions: advert.actions?.map(({ title }) => ({ title: this._localize(title) })),
      },
      images: { image: this._pickImage(advert.image), icon: this._pickImage(advert.icon) },
      advert,
    };
  }

  /**
   * A plain string is used for every language.
   */
  private _localize(text: string | LocalizedText): string {
    return typeof text === "string"
      ? text
      : getLocalizedText(text, this.root.userPreferenceState.languageCode);
  }

  private _pickImage(images: SizedImages): string | undefined {
    const sizes = Object.keys(images) as (keyof SizedImages)[];
    // With the sizes xs, m and xl, a ratio of 2.75 is too much for m (2), so xl (4) is picked. A
    // ratio of 4.5 exceeds them all and also gets xl.
    const size = pickSize(() => this.root.deviceScreenState.pixelRatio, sizes, PIXEL_RATIOS);
    // Without any images there is no size, and the result is `undefined`.
    return size && images[size];
  }
}
