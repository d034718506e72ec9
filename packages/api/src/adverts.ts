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

/** Addresses for pixel ratios from 1 to 4. "" is no picture. */
export type SizedImages = Partial<Record<"xs" | "m" | "l" | "xl", string>>;

export interface Advert {
  /** The same advert may come once for each spot. */
  id: Id;
  /** The app shows no "install_telegram_desktop". */
  spot: AdvertSpot;
  /** Arranges the buttons of a pushed advert. */
  type: AdvertType;
  title: string | LocalizedText;
  /** Markdown in a pushed advert, plain text elsewhere. */
  body: string | LocalizedText;
  /** Of splash, new-modal and pushed adverts. */
  image: SizedImages;
  /** Of install adverts. */
  icon: SizedImages;
  /** Of `action` only "link_email" has a meaning. */
  actions?: { title: string | LocalizedText; link?: string; icon?: string; action?: string }[];
  options?: {
    /** Seconds for which this advert stays away from its spot once it was closed. */
    close_time?: number;
    /** Seconds for which no advert shows at all once it was closed. */
    ttl?: number;
    /** Goes before the others. */
    force?: boolean;
  };
}

export interface BlockchainNetwork {
  /** The `network` of currency entries. */
  wallet_network: string;
  /** The id of a transaction comes right after it. */
  explorer_url?: string;
  /** A warning shows while this is there, with what it has. */
  status_message?: {
    title?: LocalizedText;
    desc?: LocalizedText;
    btnText?: LocalizedText;
    /** Addresses of pictures. The light one is drawn on the dark theme. */
    img?: { light?: string; dark?: string };
  };
}
