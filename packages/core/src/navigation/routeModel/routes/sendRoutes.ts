/*
 * Declares the routes for sending crypto, from choosing the currency to the success notice, and
 * for scanning QR codes. The parameter groups below follow the payment: the amount step may lack
 * an amount, the final steps need one, and the receipt drops the wallet id. Links to the later
 * steps open the amount form, or the history once a withdrawal exists. The redirect route uses
 * `places` instead of named parameters.
 */
import type { TwoFaProviderKind } from "api";
import type { RouteTable } from "../RouteDefinition";
import { type AddressRedirectError, redirectToSendPlaces } from "../redirectToSend";
import {
  decimal,
  excludeFromPublicLinks,
  flag,
  integer,
  memoryOnly,
  type Param,
  personal,
  recordIdSegment,
  required,
  secondSegment,
  text,
} from "../routeParams";

const walletId = required(secondSegment);
/**
 * Optional here, because the currency choice and the address form can open without a recipient.
 * Later steps wrap it in `required`.
 */
const addressTo = text("ato");
const amount = decimal("sum");
const comment = personal(text("mes"));
const isEditable = excludeFromPublicLinks(flag("edit"));
const currency = required(text("ccc"));
const minFreeWithdrawAmount = decimal("mfwa");

/**
 * The address form doesn't use this group: it reads the address currency from "c" instead of "ac"
 * and has no "ccc".
 */
const wallet = {
  currency,
  addressNetwork: required(text("net")),
  addressCurrency: required(text("ac")),
  minFreeWithdrawAmount,
};
/** A link from outside the app can suggest a fee, but can't prevent the user from changing it. */
const fee = { fee: decimal("fee"), feeChangeDisabled: excludeFromPublicLinks(flag("fixed")) };
/**
 * The amount stays optional, since this is where the user enters it. The network choice takes the
 * same group, so it can pass everything on.
 */
const amountStep = {
  walletId,
  addressTo: required(addressTo),
  amount,
  comment,
  isEditable,
  ...wallet,
  ...fee,
};
/**
 * Unlike in the amount step, the amount is required and `isEditable` is gone, because the amount
 * has been settled by now.
 */
const finalStep = {
  walletId,
  addressTo: required(addressTo),
  amount: required(amount),
  comment,
  ...wallet,
  ...fee,
};
/**
 * The network and its currency are held in memory here, though `wallet` gives them path keys, so
 * these screens must work without them.
 */
const receipt = {
  addressTo: required(addressTo),
  amount: required(amount),
  currency,
  addressNetwork: memoryOnly<string>(),
  addressCurrency: memoryOnly<string>(),
};

const hasCommission: Param<boolean> = {
  ...flag("com"),
  // Turns false into undefined, so a path that says there is no commission reads the same as one
  // that doesn't mention it. Only true survives.
  read: (path) => flag("com").read?.(path) || undefined,
};

export const sendRoutes = {
  PROMPT_CRYPTO_TO_SEND_ROUTE: {
    screen: "PromptCryptoToSend",
    segment: "cryptoToSend",
    params: { search: text("s"), addressTo },
    phoneTab: 3,
  },
  REDIRECT_TO_SEND_ROUTE: {
    screen: "RedirectToSend",
    segment: "o",
    withoutAds: true,
    places: redirectToSendPlaces,
  },
  QR_REDIRECT_ROUTE: {
    screen: "QrRedirect",
    segment: "qrRedirect",
    withoutAds: true,
    params: { code: required(secondSegment) },
  },
  PROMPT_OUTPUT_ADDRESS_ROUTE: {
    screen: "PromptOutputAddress",
    segment: "outAddress",
    withoutAds: true,
    withNetworkWarning: true,
    below: "PromptCryptoToSend",
    params: {
      walletId,
      addressTo,
      addressCurrency: required(text("c")),
      amount,
      comment,
      addressNetwork: required(text("net")),
      minFreeWithdrawAmount,
      isEditable,
      ...fee,
    },
  },
  PROMPT_OUTPUT_NETWORK_ROUTE: {
    screen: "PromptOutputNetwork",
    segment: "outNetwork",
    linkOpens: "PromptAmountToSend",
    withoutAds: true,
    below: { phone: "PromptCryptoToSend", wide: "PromptOutputAddress" },
    params: amountStep,
  },
  PROMPT_AMOUNT_TO_SEND_ROUTE: {
    screen: "PromptAmountToSend",
    segment: "amountToSend",
    withoutAds: true,
    params: amountStep,
  },
  PROMPT_COMMENT_TO_SEND_ROUTE: {
    screen: "PromptCommentToSend",
    segment: "commentToSend",
    linkOpens: "PromptAmountToSend",
    withoutAds: true,
    params: finalStep,
  },
  PROMPT_COMMISSION_FOR_SENDING_ROUTE: {
    screen: "PromptCommissionForSending",
    segment: "commissionForSending",
    linkOpens: "PromptAmountToSend",
    withoutAds: true,
    below: { phone: "ListWallets", wide: "PromptOutputAddress" },
    params: {
      walletId,
      fee: fee.fee,
      isEditable,
      addressTo: required(addressTo),
      amount: required(amount),
      hasCommission,
      comment,
      ...wallet,
    },
  },
  PROMPT_CONFIRMATION_TO_SEND_CRYPTO_ROUTE: {
    screen: "PromptConfirmationToSendCrypto",
    segment: "confirmSending",
    linkOpens: "PromptAmountToSend",
    withoutAds: true,
    below: { phone: "PromptCryptoToSend", wide: "PromptOutputAddress" },
    params: finalStep,
  },
  PROMPT_OTP_TO_SEND_CRYPTO_ROUTE: {
    screen: "PromptOtpToSendCrypto",
    segment: "otpToSend",
    linkOpens: "ListHistory",
    withoutAds: true,
    below: "PromptCryptoToSend",
    params: {
      withdrawId: required(recordIdSegment),
      ...receipt,
      providerKind: memoryOnly<TwoFaProviderKind>(),
    },
  },
  NOTIFY_ABOUT_SUCCESSFUL_SENDING_ROUTE: {
    screen: "NotifyAboutSuccessfulSending",
    segment: "sendingSuccess",
    linkOpens: "ListHistory",
    params: { ...receipt, error: text("e") },
  },
  SHOW_QR_CODE_SCANNER_ROUTE: {
    screen: "ScanQrCodeScanner",
    segment: "qr",
    withoutAds: true,
    chain: "always",
    wide: "modal",
  },
  LIST_QR_CODE_HISTORY_ROUTE: {
    screen: "ListQrCodeHistory",
    segment: "qrHistory",
    params: { address: text("address"), error: integer<AddressRedirectError>("error") },
  },
} as const satisfies RouteTable;
