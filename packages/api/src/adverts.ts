import type { Id, LocalizedText } from "./values";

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

/** Addresses of the picture for pixel ratios from 1 to 4. "" means that there is no picture. */
export type SizedImages = Partial<Record<"xs" | "m" | "l" | "xl", string>>;

export interface Advert {
  /** The same advert can occur once for each spot. */
  id: Id;
  /** The app never shows "install_telegram_desktop". */
  spot: AdvertSpot;
  /** How to arrange the buttons of a pushed advert. */
  type: AdvertType;
  title: string | LocalizedText;
  /** Markdown in a pushed advert, plain text elsewhere. */
  body: string | LocalizedText;
  /** Used by splash, new-modal and pushed adverts. */
  image: SizedImages;
  /** Used by install adverts. */
  icon: SizedImages;
  /** The only `action` that does anything is "link_email". */
  actions?: { title: string | LocalizedText; link?: string; icon?: string; action?: string }[];
  options?: {
    /** After the user has closed this advert, its spot doesn't show it again for this many seconds. */
    close_time?: number;
    /** After the user has closed this advert, the app shows no adverts at all for this many seconds. */
    ttl?: number;
    /** Shown before all other adverts. */
    force?: boolean;
  };
}

export interface BlockchainNetwork {
  /** The `network` of a `NetworkEntry`. */
  wallet_network: string;
  /** The app appends the transaction's id. */
  explorer_url?: string;
  /** While this is present, the app shows a warning with whatever parts it has. */
  status_message?: {
    title?: LocalizedText;
    desc?: LocalizedText;
    btnText?: LocalizedText;
    /** Addresses of the picture. The dark theme uses `light`, and the light theme `dark`. */
    img?: { light?: string; dark?: string };
  };
}
