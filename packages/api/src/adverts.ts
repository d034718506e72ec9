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
export type SizedImages = Partial<Record<"xs" | "m" | "l" | "xl", string>>; // addresses for pixel ratios 1 to 4; at least one key, "" = no picture
export interface Advert {
  id: Id; // stable; the same id may occur once per spot
  spot: AdvertSpot; // the last one is never shown
  type: AdvertType; // arranges the buttons of a pushed advert
  title: string | LocalizedText;
  body: string | LocalizedText; // Markdown in a pushed advert, plain text elsewhere
  image: SizedImages; // splash, new-modal and pushed adverts
  icon: SizedImages; // install adverts
  actions?: { title: string | LocalizedText; link?: string; icon?: string; action?: string }[]; // action: only "link_email" has a meaning
  options?: {
    close_time?: number; // seconds this advert stays away from its spot after it was closed
    ttl?: number; // seconds no advert shows at all after it was closed
    force?: boolean; // goes before the others
  };
}
export interface BlockchainNetwork {
  wallet_network: string; // key; equals `network` of currency entries
  explorer_url?: string; // the transaction id is appended directly
  status_message?: {
    // a warning shows while this is present; then give every member. The app shows what there is.
    title?: LocalizedText;
    desc?: LocalizedText;
    btnText?: LocalizedText;
    img?: { light?: string; dark?: string }; // picture addresses; `light` is drawn on the dark theme
  };
}
