import type { LocalizedText, OpaqueId } from "./values";

export const AdvertType = { Mobile: "mobile", Desktop: "desktop" } as const;
export type AdvertType = (typeof AdvertType)[keyof typeof AdvertType];

export type AdvertSpot =
  | "splash_mobile"
  | "splash_desktop"
  | "new_modal_mobile"
  | "new_modal_desktop"
  | "install_native_mobile"
  | "install_native_desktop"
  | "install_telegram_mobile"
  | "install_telegram_desktop";

/** The URLs of a picture for pixel ratios from 1 to 4. "" means that there is no picture. */
export type SizedImages = Partial<Record<"xs" | "m" | "l" | "xl", string>>;

export interface Advert {
  /** Not unique, because the list of adverts can contain the same advert once for each spot. */
  id: OpaqueId;
  /**
   * Where the app shows the advert, unless the server pushes it. The app has no place for "install_telegram_desktop".
   */
  spot: AdvertSpot;
  /** How to arrange the buttons if the server pushes the advert. Other adverts don't use this. */
  type: AdvertType;
  title: string | LocalizedText;
  /** Markdown if the server pushes the advert, otherwise plain text. */
  body: string | LocalizedText;
  /** Used by adverts for the "splash" and "new_modal" spots, and by those that the server pushes. */
  image: SizedImages;
  /** Used by adverts for the "install" spots. */
  icon: SizedImages;
  /** The only `action` that the app supports is "link_email", and only for the spot "install_telegram_mobile". */
  actions?: { title: string | LocalizedText; link?: string; icon?: string; action?: string }[];
  options?: {
    /** After the user has closed this advert, its spot doesn't show it again for this many seconds. */
    close_time?: number;
    /**
     * After the user has closed this advert, the app shows no adverts for this many seconds, except for those that the
     * server pushes.
     */
    ttl?: number;
    /** Whether to show this advert before the others of its spot. */
    force?: boolean;
  };
}

export interface BlockchainNetwork {
  /** The same name as the `network` of a `NetworkEntry`. */
  wallet_network: string;
  /** The app appends the transaction's id to this URL. */
  explorer_url?: string;
  /**
   * The app shows a warning about the network if this contains a title, a description or a picture. Every part of the
   * warning is optional.
   */
  status_message?: {
    title?: LocalizedText;
    desc?: LocalizedText;
    btnText?: LocalizedText;
    /**
     * The URLs of the picture. The names are the reverse of the themes: the dark theme shows `light`, and the light
     * theme shows `dark`.
     */
    img?: { light?: string; dark?: string };
  };
}
