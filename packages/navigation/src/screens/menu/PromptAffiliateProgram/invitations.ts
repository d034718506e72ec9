import { type TextKey, urlLinks } from "core";

export interface Invitation {
  /** The invitation link without the user's referral code, which is appended. */
  page: string;
  heading: TextKey;
  /** The text that is shared together with the link. */
  message: TextKey;
  tab: TextKey;
  testID: string;
}

export const landingInvitation: Invitation = {
  page: urlLinks.inviteLand,
  heading: "affiliateScreen.tell",
  message: "TVW.affiliate.shareLanding",
  tab: "affiliateScreen.tab.land",
  testID: "invite-landing-tab",
};

/** Invitations to the website, to the app, and to the wallet in Telegram. */
export const invitations: readonly Invitation[] = [
  landingInvitation,
  {
    page: urlLinks.inviteApp,
    heading: "affiliateScreen.invite",
    message: "TVW.affiliate.shareApp",
    tab: "affiliateScreen.tab.app",
    testID: "invite-app-tab",
  },
  {
    page: urlLinks.inviteTelegram,
    heading: "affiliateScreen.tell.telegram",
    message: "TVW.affiliate.shareOnTelegram",
    tab: "affiliateScreen.tab.telegram",
    testID: "invite-telegram-tab",
  },
];
