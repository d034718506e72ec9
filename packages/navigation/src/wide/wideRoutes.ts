/*
 * Assigns a component, and usually a title, to the screens that the wide layout shows as pages or
 * as modals. The two tables depend on each other through types: `widePages` must cover each screen
 * name that is neither in `Elsewhere` nor a key of `wideModals`, so a new name in `ScreenName`
 * doesn't compile until it is placed somewhere. Most components come from the `lazyScreens`
 * loaders, which are called with the name of an export. Four are imported directly instead, among
 * them the fallback screen and the list of wallets.
 */
import type { ScreenName, ScreenNameOf, WideCardName } from "core";
import { withAppName } from "../appNavigation";
import { lazyScreens } from "../loading";
import { FallBackBinding } from "../screens/general/FallBack";
import { PromptCloseAppBinding } from "../screens/general/PromptCloseApp";
import { PromptTutorialStartBinding } from "../screens/general/PromptTutorialStart";
import { LargeListWalletsBinding } from "../screens/wallets/ListWallets/LargeListWalletsBinding";
import type { WideModal, WidePage } from "./WideRoute";

/**
 * Each loader wraps its `import()` in a function, so evaluating this module doesn't by itself
 * request the screen code. An `import()` outside a function would start at once. The path has to
 * stay a literal for bundlers to find the module.
 */
const developer = lazyScreens(() => import("../screens/developer"));
/**
 * Serves the six pages of an exchange, which share one title. Two of them use a `Large` component,
 * the other four don't, so check the export name instead of deriving it from the screen name.
 */
const exchange = lazyScreens(() => import("../screens/exchange"));
/**
 * Used by `wideModals` only. Of its two modals, just `PromptFeedback` sets `isInstant`.
 */
const feedback = lazyScreens(() => import("../screens/feedback"));
/**
 * Feeds both tables: the list, its filters and a transaction are pages, whereas the date picker
 * and the transaction report are modals. One export ends in `Container` instead of `Binding`, so
 * the suffix can't be assumed either.
 */
const history = lazyScreens(() => import("../screens/history"));
/**
 * Provides a single page, which counts as a settings page.
 */
const limits = lazyScreens(() => import("../screens/limits"));
/**
 * Besides two settings pages, this loader provides `NotificationsMenu`, which is exported on its
 * own because it is in neither table.
 */
const menu = lazyScreens(() => import("../screens/menu"));
/**
 * The profile itself is a page. Linking an email or Telegram and deleting the account are modals,
 * and both steps of the deletion have the same title.
 */
const profile = lazyScreens(() => import("../screens/profile"));
/**
 * `ShowQrToReceiveCrypto` and `ShowQr` both come from here but are different screens: the first is
 * a page, the second a modal with `isInstant`.
 */
const receive = lazyScreens(() => import("../screens/receive"));
/**
 * Provides one page, the list of security settings, and seven modals for two-factor
 * authentication. Their title keys start with either `2FA` or `2fa`. Keys are case-sensitive, so
 * copy them exactly.
 */
const security = lazyScreens(() => import("../screens/security"));
/**
 * Includes the QR code scanner, which is a modal, while the history of scanned codes is a page.
 * The two redirect screens have no title.
 */
const send = lazyScreens(() => import("../screens/send"));
/**
 * Doesn't provide the list of wallets, even though that screen belongs to the same area:
 * `LargeListWalletsBinding` is imported directly.
 */
const wallets = lazyScreens(() => import("../screens/wallets"));

/**
 * Phone screens that are neither pages nor modals in the wide layout. The wide layout shows them in a card, in a popup
 * or as part of a page, or doesn't need them.
 */
type Elsewhere =
  | ScreenNameOf<WideCardName>
  | ScreenNameOf<"menuHeader" | "settingsHeader">
  | "AddIdentityNewDocumentKind"
  | "ListWalletOptions"
  | "PromptAmountToSend"
  | "PromptCommentToSend"
  | "PromptDocumentPermission"
  | "PromptSignOut"
  | "PromptToChooseIdentityFile"
  | "ShowDocumentCamera";

/**
 * The key type subtracts the other two groups from `ScreenName`. For example, `PromptSignOut` is
 * in `Elsewhere` and `ShowQr` is in `wideModals`, so an entry for either is a type error here, and
 * deleting `ShowQr` from `wideModals` makes it required here. To turn a modal into a page, move
 * its entry. An overlap between `Elsewhere` and `wideModals` isn't reported. `typeof wideModals`
 * is only a type, so it doesn't matter that the constant is declared further down. Five pages set
 * `isSettings`.
 */
export const widePages: Readonly<Record<Exclude<ScreenName, Elsewhere | keyof typeof wideModals>, WidePage>> =
  {
    FallBack: { component: FallBackBinding, title: "screenBaseTitle.home" },
    ListWallets: { component: LargeListWalletsBinding, title: "screenBaseTitle.home" },
    ShowProfile: {
      component: profile("LargeShowProfileBinding"),
      title: "screenBaseTitle.profile",
      isSettings: true,
    },
    ShowWallet: {
      component: wallets("ShowWalletBinding"),
      title: withAppName("screenTitle.wallets"),
    },
    PromptNewWallet: {
      component: wallets("PromptNewWalletBinding"),
      title: withAppName("currencySelection.addCoin"),
    },
    PromptBuyCrypto: {
      component: receive("PromptBuyCryptoBinding"),
      title: withAppName("buyCrypto.title"),
    },
    GeneratePayMeLink: {
      component: receive("GeneratePayMeLinkBinding"),
      title: "generatePayMeLink.screenTitle",
    },
    ListInputAddresses: {
      component: receive("LargeListInputAddressesBinding"),
      title: "screenBaseTitle.receive",
    },
    ShowQrToReceiveCrypto: {
      component: receive("ShowQrToReceiveCryptoBinding"),
      title: "screenBaseTitle.receive",
    },
    PromptCryptoToReceive: {
      component: receive("PromptCryptoToReceiveBinding"),
      title: "screenBaseTitle.receive",
    },
    PromptSourceCryptoToExchange: {
      component: exchange("PromptSourceCryptoToExchangeBinding"),
      title: "screenBaseTitle.exchange",
    },
    PromptExchangeReceipt: {
      component: exchange("LargePromptExchangeReceiptBinding"),
      title: "screenBaseTitle.exchange",
    },
    PromptCryptoToExchange: {
      component: exchange("PromptCryptoToExchangeBinding"),
      title: "screenBaseTitle.exchange",
    },
    PromptConfirmationForExchange: {
      component: exchange("LargePromptConfirmationForExchangeBinding"),
      title: "screenBaseTitle.exchange",
    },
    PromptOtpToExchange: {
      component: exchange("PromptOtpToExchangeBinding"),
      title: "screenBaseTitle.exchange",
    },
    NotifyAboutSuccessfulExchange: {
      component: exchange("NotifyAboutSuccessfulExchangeBinding"),
      title: "screenBaseTitle.exchange",
    },
    PromptCryptoToSend: {
      component: send("PromptCryptoToSendBinding"),
      title: "screenBaseTitle.sendCrypto",
    },
    PromptOutputAddress: {
      component: send("LargePromptOutputAddressBinding"),
      title: "screenBaseTitle.sendCrypto",
    },
    PromptOutputNetwork: {
      component: send("PromptOutputNetworkBinding"),
      title: "screenBaseTitle.sendCrypto",
    },
    PromptCommissionForSending: {
      component: send("PromptCommissionForSendingBinding"),
      title: "screenBaseTitle.sendCrypto",
    },
    PromptConfirmationToSendCrypto: {
      component: send("PromptConfirmationToSendCryptoBinding"),
      title: "screenBaseTitle.sendCrypto",
    },
    PromptOtpToSendCrypto: {
      component: send("PromptOtpToSendCryptoBinding"),
      title: "screenBaseTitle.sendCrypto",
    },
    NotifyAboutSuccessfulSending: {
      component: send("NotifyAboutSuccessfulSendingBinding"),
      title: "screenBaseTitle.sendCrypto",
    },
    ListQrCodeHistory: {
      component: send("ListQrCodeHistoryBinding"),
      title: "screenTitle.qrCodeHistory",
    },
    RedirectToSend: { component: send("RedirectToSendBinding") },
    QrRedirect: { component: send("QrRedirectBinding") },
    PromptInputNetwork: {
      component: receive("PromptInputNetworkBinding"),
      title: "screenBaseTitle.receive",
    },
    PromptAddressFormat: {
      component: receive("LargePromptAddressFormatBinding"),
      title: "screenBaseTitle.receive",
    },
    PromptReceiveNetwork: {
      component: receive("LargePromptReceiveNetworkBinding"),
      title: "screenBaseTitle.receive",
    },
    ListHistory: { component: history("ListHistoryBinding"), title: "screenBaseTitle.history" },
    ListHistoryFilters: {
      component: history("ListHistoryFiltersBinding"),
      title: "screenBaseTitle.history",
    },
    PromptWalletGroupToFilterHistory: {
      component: history("PromptWalletGroupToFilterHistoryContainer"),
      title: "screenBaseTitle.history",
    },
    PromptWalletToFilterHistory: {
      component: history("PromptWalletToFilterHistoryBinding"),
      title: "screenBaseTitle.history",
    },
    PromptTransactionKindToFilterHistory: {
      component: history("PromptTransactionKindToFilterHistoryBinding"),
      title: "screenBaseTitle.history",
    },
    PromptPeriodToFilterHistory: {
      component: history("PromptPeriodToFilterHistoryBinding"),
      title: "screenBaseTitle.history",
    },
    ShowTransaction: { component: history("ShowTransactionBinding"), title: "screenBaseTitle.history" },
    ListSecuritySettings: {
      component: security("LgSecuritySettingsBinding"),
      title: "screenBaseTitle.security",
      isSettings: true,
    },
    ListLimits: {
      component: limits("LargeListLimitsBinding"),
      title: withAppName("screenTitle.limitsSettings"),
      isSettings: true,
    },
    ListNotificationSettings: {
      component: menu("ListNotificationSettingsBinding"),
      title: "screenBaseTitle.notifications",
      isSettings: true,
    },
    PromptAffiliateProgram: {
      component: menu("ListAffiliateSettingsBinding"),
      title: "screenBaseTitle.profile",
      isSettings: true,
    },
    Debug: { component: developer("DebugBinding"), isShown: ({ debug }) => debug.debugEnabled },
    ListLogs: { component: developer("ListLogsContainer"), title: () => "Logs" },
    ListSignOutReasonLogs: { component: developer("ListSignOutLogsContainer"), title: () => "Logs" },
    ListEnvironment: { component: developer("CustomEnvironmentBinding"), title: () => "Environment List" },
    PromptEnvironmentForm: {
      component: developer("EnvironmentFormScreen"),
      // The titled developer pages return fixed English text from a function, so they need no key
      // in the translated strings.
      title: () => "Environment Form",
    },
  };

/**
 * `satisfies` checks the names and values but keeps the exact keys, which `widePages` needs. With
 * a type annotation instead, `keyof typeof wideModals` would be the whole of `ScreenName`, nothing
 * would be left after the subtraction, and the compiler would no longer notice a forgotten page.
 * `Partial` is needed because most screens aren't modals. A screen that is missing here shows up
 * as an error in `widePages`, unless it is listed in `Elsewhere`.
 */
export const wideModals = {
  PromptCloseApp: { component: PromptCloseAppBinding },
  ShowQr: { component: receive("ShowQrBinding"), title: "screenTitle.qrCode", isInstant: true },
  PromptLinkToEmail: { component: profile("PromptLinkToEmailBinding"), title: "linkToEmail.title" },
  PromptLinkToTelegram: {
    component: profile("PromptLinkToTelegramBinding"),
    title: "linkToTelegram.title",
  },
  PromptAccountDeletion: {
    component: profile("PromptAccountDeletionBinding"),
    title: "profileSettingsScreen.deleteAccount",
  },
  PromptOtpToDeleteAccount: {
    component: profile("PromptOtpToDeleteAccountBinding"),
    title: "profileSettingsScreen.deleteAccount",
  },
  ScanQrCodeScanner: {
    component: send("ScanQrCodeScannerBinding"),
    title: "screenTitle.qrCode",
    isInstant: true,
  },
  PromptRate: { component: feedback("PromptRateBinding"), title: "screenTitle.rate" },
  PromptFeedback: {
    component: feedback("PromptFeedbackBinding"),
    title: "feedbackModalScreen.header",
    isInstant: true,
  },
  PromptTutorialStart: { component: PromptTutorialStartBinding },
  TwoFaShowSecretQr: { component: security("TwoFaShowSecretQrBinding"), title: "2FA.QR.copy" },
  PromptGetAuthApp: {
    component: security("PromptGetAuthAppBinding"),
    title: "2FA.enableAuth.step1.title",
  },
  TwoFaRequired: { component: security("TwoFaRequiredBinding"), title: "2fa.requiredModal.title" },
  TwoFaIntroduction: { component: security("TwoFaIntroductionBinding") },
  PromptTwoFaChannelInfo: {
    component: security("PromptTwoFaChannelInfoBinding"),
    title: "2FA.disable2FA.title",
  },
  ChangeAuthenticator: {
    component: security("ChangeAuthenticatorModalBinding"),
    title: "2FA.disable2FA.title",
  },
  TwoFaSettingsConfirmation: {
    component: security("PromptSettingsConfirmationBinding"),
    title: "2FA.settings.modalConfirm.title",
    isInstant: true,
  },
  PromptDateOfHistoryPeriod: {
    component: history("PromptDateOfHistoryPeriodBinding"),
    title: "screenTitle.calendar",
  },
  ShowTransactionReport: {
    component: history("ShowTransactionReportBinding"),
    title: "screenBaseTitle.statement",
    isInstant: true,
  },
} satisfies Partial<Record<ScreenName, WideModal>>;

/** Opens below the notification button of the header. */
export const NotificationsMenu = menu("NotificationsMenu");
