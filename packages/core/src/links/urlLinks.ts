/*
 * Builds the absolute addresses of the web pages to which the app links, each from `SITE_URL` and
 * a relative path. The table is filled once, when the module is loaded. `getAddIpFaqLink` picks
 * one of two entries by the type of an IP list. Some entries are only the beginning of an address,
 * and the caller has to append the rest.
 */
import { IpType } from "api";
import { SITE_URL } from "common";

/** Pages on the product's web site. */
export const urlLinks = {
  whatIs2FaAuthentication: toUrl(
    "faq/what-is-two-factor-authentication-(2fa)-and-how-is-it-used-in-tovrin-wallet/",
  ),
  whatIsWalletLimitLink: toUrl("faq/what-is-a-limit%3F-how-to-set-it/"),
  changeWalletLimitLink: toUrl("faq/how-to-change-or-disable-a-limit/"),
  addAllowedIpFaq: toUrl("faq/how-to-add-an-ip-address-to-the-allowed-ips-list/"),
  addBlockedIpFaq: toUrl("faq/how-to-add-an-ip-address-to-the-blocked-ips-list/"),
  ipListsFaq: toUrl("faq/what-are-blocked-ips-and-allowed-ips-lists/"),
  /** Append the code of the pay-me link. */
  payMeLink: toUrl("pay/"),
  receiveNetworkFaq: toUrl(
    "faq/which-blockchain-network-is-used-in-tovrin-wallet-for-withdrawing-and-receiving-cryptocurrency%3F-can-i-change-it-to-another-one/",
  ),
  support: toUrl("feedback/"),
  supportPin: toUrl("feedback/?kind=pin"),
  biometryNotSetFaq: toUrl(
    "faq/i-am-getting-an-error-message:-%22biometrics-for-this-device-could-not-be-updated-from-this-tovrin-wallet-account/",
  ),
  accountVerification: toUrl("faq/what-is-identity-verification%3F-when-is-it-required/"),
  transactionStatusFaq: toUrl("faq/how-can-i-check-the-transaction-status%3F-what-do-the-statuses-mean/"),
  biometricsLogFaq: toUrl("faq/can-i-use-biometrics-to-sign-in-to-my-wallet/"),
  biometricsTransactionFaq: toUrl("faq/can-i-use-biometrics-to-confirm-transactions/"),
  /** Append "?" and a query. */
  share: toUrl("share"),
  affiliate: toUrl("affiliate/"),
  /** Append the user's referral code to this URL and the next two. */
  inviteLand: toUrl("invite/"),
  inviteApp: toUrl("invite-app/"),
  inviteTelegram: toUrl("invite-telegram/"),
  /** Append the name of the news item. */
  news: toUrl("news/"),
  internalComment: toUrl("faq/what-is-an-internal-comment,-and-how-does-it-work/"),
  kycFaq: toUrl("faq/what-is-identity-verification%3F-when-is-it-required/"),
  howToEnableTwoFa: toUrl("faq/how-do-i-turn-on-two-factor-authentication-(2fa)-using-google-authenticator/"),
  whatIsTwoFaSetupKey: toUrl("ru/faq/#why-save-your-2fa-setup-key"),
  howToEnableGoogleAuthenticator: toUrl(
    "faq/#how-do-i-turn-on-two-factor-authentication-(2fa)-using-google-authenticator",
  ),
  howToEnableAppleAuthenticator: toUrl(
    "faq/#how-do-i-turn-on-2-factor-authentication-(2fa)-using-apple-key-manager",
  ),
  howToEnableTelegramAuthenticator: toUrl(
    "faq/#how-do-i-turn-on-two-factor-authentication-(2fa)-using-telegram",
  ),
} as const;

/**
 * Any type other than `IpType.Allowed` leads to the page on blocked addresses, so a new member of
 * `IpType` would get that page too.
 */
export function getAddIpFaqLink(type: IpType): string {
  return type === IpType.Allowed ? urlLinks.addAllowedIpFaq : urlLinks.addBlockedIpFaq;
}

/**
 * Adds the slash itself, so `path` must not start with one: "pay/" becomes `SITE_URL` followed by
 * "/pay/". Nothing is encoded here, so a question mark within a page name has to be written as
 * "%3F", while a bare one starts a query, as in "feedback/?kind=pin". This must remain a function
 * declaration, because `urlLinks` calls it before this line is reached.
 */
function toUrl(path: string): string {
  return `${SITE_URL}/${path}`;
}
