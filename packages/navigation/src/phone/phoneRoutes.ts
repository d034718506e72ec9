/*
 * Describes the phone's screens in two tables: those that open on top, and the tabs. An entry
 * names the component, its titles and how it is presented. `createScreenOptions` turns an entry of
 * the first table into navigator options: `title` becomes the screen's title, `header` asks for a
 * bar, and `isModal` draws the screen over the one below. Both tables are built while the module
 * loads, so the screen groups and shared headers have to be set up before them. Whatever can
 * change later, such as texts, params and settings, is reached through keys and functions instead
 * of being stored here.
 */
import type { IpType } from "api";
import { getAddIpFaqLink, type PhoneTabName, type ScreenName, type TextTable } from "core";
import { createElement } from "react";
import {
  AffiliateUserSVG,
  BellSvg,
  DebugTabSvg,
  ExchangeTabSvg,
  FilterSvg,
  GlobeSvg,
  HistoryTabSvg,
  LimitsSvg,
  LinkSvg,
  ReceiveTabSvg,
  SecureSvg,
  SendSvg,
  SendTabSvg,
  UserSvg,
  WalletsTabSvg,
} from "ui/icons";
import { ExchangeAltSvg, HistorySvg, ReceiveSvg } from "ui/images";
import { type ScreenTitle, withAppName } from "../appNavigation";
import { lazyScreens } from "../loading";
import { createHeaderHelpButton } from "../parts";
import { FallBackBinding } from "../screens/general/FallBack";
import { PromptCloseAppBinding } from "../screens/general/PromptCloseApp";
import { PromptTutorialStartBinding } from "../screens/general/PromptTutorialStart";
import { getDocumentTypeName } from "../screens/identity/documents/documentTexts";
import { CloseButton, NotificationSettingsButton } from "../screens/menu/ListNotifications/headerButtons";
import { getLinkAuthenticatorTitle } from "../screens/security/LinkAuthenticator/getLinkAuthenticatorTitle";
import { getIpListTitle } from "../screens/sessions/ipLists/ipLists";
import { ListWalletFilterOptionsBinding } from "../screens/wallets/ListWalletOptions";
import { ListWalletsBinding } from "../screens/wallets/ListWallets";
import { createHeaderIcon } from "./createHeaderIcon";
import { getWalletCurrency, HeaderCurrencyLogo } from "./HeaderCurrencyLogo";
import type { PhoneHeader, PhoneRoute, PhoneTab } from "./PhoneRoute";

/**
 * Each group wraps its `import()` in a function, so loading starts when that function is called,
 * whereas the static imports above are loaded together with this module. Calling a group with the
 * name of a binding, as in `wallets("ShowWalletBinding")`, gives the component for a route. The
 * paths are written out one by one because bundlers resolve `import()` from a literal path.
 * Importing one of these folders statically here as well would pull its screens back into the
 * initial load.
 */
const developer = lazyScreens(() => import("../screens/developer"));
const exchange = lazyScreens(() => import("../screens/exchange"));
const feedback = lazyScreens(() => import("../screens/feedback"));
/**
 * This group, like `receive`, `exchange`, `send` and `developer`, supplies both tables: a tab at
 * the bottom of the file and screens that open on top of the tabs.
 */
const history = lazyScreens(() => import("../screens/history"));
const identity = lazyScreens(() => import("../screens/identity"));
const limits = lazyScreens(() => import("../screens/limits"));
const menu = lazyScreens(() => import("../screens/menu"));
const profile = lazyScreens(() => import("../screens/profile"));
const receive = lazyScreens(() => import("../screens/receive"));
const security = lazyScreens(() => import("../screens/security"));
const send = lazyScreens(() => import("../screens/send"));
const sessions = lazyScreens(() => import("../screens/sessions"));
/**
 * Supplies `ShowWallet` and `PromptNewWallet` only. The wallet list and its options sheet are
 * imported statically from their own folders, as are `FallBack`, `PromptCloseApp` and
 * `PromptTutorialStart`, so none of these has to wait for a group to load. Import them from their
 * own folders, not through this group's index, to keep the remaining wallet screens separate.
 */
const wallets = lazyScreens(() => import("../screens/wallets"));

/**
 * Shared by the five history filter screens, so a change here shows in all of them.
 * `PromptWalletToFilterHistory` needs a bar without a border and therefore spreads this into a new
 * object; setting the property on this one would remove the border from the other four too.
 * Sharing the icon is fine because a React element is an immutable description, and `HeaderIcon`
 * looks up the theme's colour when it renders, not when this constant is created.
 */
const filters: PhoneHeader = {
  title: "screenTitle.filters",
  titleIcon: createHeaderIcon(FilterSvg, "primary"),
};
/**
 * Shared by the steps from the address to the commission, so the bar keeps the same title and icon
 * while the user moves through them. The confirmation and one-time code screens have headers of
 * their own, as their titles differ.
 */
const sendBar: PhoneHeader = {
  title: "screenTitle.sendCrypto",
  titleIcon: createHeaderIcon(SendSvg, "textMain"),
};

/**
 * The title is a function, so one constant can serve the screens for adding, updating and
 * deleting: `createScreenOptions` has it resolved with the params of the route being shown. The
 * first two of those screens set no `title` of their own, which makes this the only title their
 * entries provide. `PromptOtpToClearAllowedList` doesn't use it and passes an empty header with a
 * fixed title key instead.
 */
const ipCode: PhoneHeader = { title: getIpListTitle };

/** Screens that the phone doesn't have. */
type Elsewhere = "AddIdentityNewDocumentKind" | "PromptGetAuthApp";

/** The screens that open on top of the tabs. */
export const phoneRoutes: Readonly<Record<Exclude<ScreenName, PhoneTabName | Elsewhere>, PhoneRoute>> = {
  FallBack: { component: FallBackBinding, title: "screenBaseTitle.home" },
  ListWalletOptions: { component: ListWalletFilterOptionsBinding, isModal: true },
  ShowWallet: {
    component: wallets("ShowWalletBinding"),
    title: withAppName("screenTitle.wallets"),
    header: {
      title: "screenTitle.wallets",
      getTitle: getWalletCurrency,
      titleIcon: createElement(HeaderCurrencyLogo),
    },
  },
  PromptNewWallet: {
    component: wallets("PromptNewWalletBinding"),
    title: withAppName("currencySelection.addCoin"),
    header: { title: "currencySelection.addCoin", withoutBorder: true },
  },
  ShowQrToReceiveCrypto: {
    component: receive("ShowQrToReceiveCryptoBinding"),
    title: "screenBaseTitle.receive",
    header: {
      title: "screenTitle.receive",
      titleIcon: createHeaderIcon(ReceiveSvg, "textMain"),
    },
  },
  ListInputAddresses: {
    component: receive("ListInputAddressesBinding"),
    title: "screenBaseTitle.receive",
    header: { title: "screenTitle.receive", titleIcon: createHeaderIcon(LinkSvg, "info") },
  },
  PromptInputNetwork: {
    component: receive("PromptInputNetworkBinding"),
    title: "screenBaseTitle.receive",
    header: {
      title: "screenTitle.addresses",
      titleIcon: createHeaderIcon(LinkSvg, "info"),
    },
  },
  PromptReceiveNetwork: { component: receive("PromptReceiveNetworkBinding"), isModal: true },
  PromptAddressFormat: { component: receive("PromptAddressFormatBinding"), isModal: true },
  PromptBuyCrypto: {
    component: receive("PromptBuyCryptoBinding"),
    title: "buyCrypto.title",
    header: { withoutBorder: true },
  },
  GeneratePayMeLink: {
    component: receive("GeneratePayMeLinkBinding"),
    title: "generatePayMeLink.screenTitle",
    header: {},
  },
  ShowQr: { component: receive("ShowQrBinding"), isModal: true },
  ListHistoryFilters: {
    component: history("ListHistoryFiltersBinding"),
    title: "screenBaseTitle.history",
    header: filters,
  },
  PromptWalletGroupToFilterHistory: {
    component: history("PromptWalletGroupToFilterHistoryContainer"),
    title: "screenBaseTitle.history",
    header: filters,
  },
  PromptWalletToFilterHistory: {
    component: history("PromptWalletToFilterHistoryBinding"),
    title: "screenBaseTitle.history",
    header: { ...filters, withoutBorder: true },
  },
  PromptTransactionKindToFilterHistory: {
    component: history("PromptTransactionKindToFilterHistoryBinding"),
    title: "screenBaseTitle.history",
    header: filters,
  },
  PromptPeriodToFilterHistory: {
    component: history("PromptPeriodToFilterHistoryBinding"),
    title: "screenBaseTitle.history",
    header: filters,
  },
  PromptDateOfHistoryPeriod: {
    component: history("PromptDateOfHistoryPeriodBinding"),
    isModal: true,
    title: "screenTitle.calendar",
  },
  ShowTransaction: {
    component: history("ShowTransactionBinding"),
    title: "screenBaseTitle.history",
    header: { title: "screenTitle.historyDetails" },
  },
  ShowTransactionReport: {
    component: history("ShowTransactionReportBinding"),
    isModal: true,
    title: "screenBaseTitle.statement",
  },
  ListSecuritySettings: {
    component: security("ListSecuritySettingsBinding"),
    title: "screenBaseTitle.security",
    header: { title: "screenTitle.secure", titleIcon: createHeaderIcon(SecureSvg, "primary") },
  },
  PromptExchangeReceipt: {
    component: exchange("PromptExchangeReceiptBinding"),
    title: "screenBaseTitle.exchange",
    header: {
      title: "screenTitle.change",
      titleIcon: createHeaderIcon(ExchangeAltSvg, "textMain"),
    },
  },
  PromptCryptoToExchange: {
    component: exchange("PromptCryptoToExchangeBinding"),
    title: "screenBaseTitle.exchange",
    header: { title: "screenTitle.selectCoin", withoutBorder: true },
  },
  PromptConfirmationForExchange: {
    component: exchange("PromptConfirmationForExchangeBinding"),
    title: "screenBaseTitle.exchange",
    header: { title: "screenTitle.exchangeConfirm" },
  },
  PromptOtpToExchange: {
    component: exchange("PromptOtpToExchangeBinding"),
    title: "screenBaseTitle.exchange",
    header: { title: "screenTitle.exchangeConfirm" },
  },
  NotifyAboutSuccessfulExchange: {
    component: exchange("NotifyAboutSuccessfulExchangeBinding"),
    title: "screenBaseTitle.exchange",
    header: { title: "userSettings.notifications.exchange.exchangeSuccess", withBackButton: false },
  },
  ListLimits: limitsScreen("ListLimitsBinding", {
    titleIcon: createHeaderIcon(LimitsSvg, "primary"),
    withoutBorder: true,
  }),
  ShowLimit: limitsScreen("ShowLimitBinding"),
  PromptNewLimit: limitsScreen("PromptNewLimitBinding"),
  PromptLimitUpdate: limitsScreen("PromptLimitUpdateBinding"),
  PromptLimitRemoval: {
    component: limits("PromptLimitRemovalBinding"),
    isModal: true,
    title: "screenTitle.limitsSettings",
  },
  PromptOtpToLimitCreate: limitsScreen("PromptOtpToLimitBinding"),
  PromptOtpToLimitUpdate: limitsScreen("PromptOtpToLimitBinding"),
  PromptOtpToLimitRemoval: limitsScreen("PromptOtpToLimitRemovalBinding"),
  ListLogs: { component: developer("ListLogsContainer"), title: () => "Logs", header: {} },
  ListSignOutReasonLogs: {
    component: developer("ListSignOutLogsContainer"),
    // A plain string is a key in the text table: "screenTitle.limitsSettings" is shown as "Limits"
    // in English. Text that has no key therefore has to be returned by a function, whose result is
    // used as the title. The developer screens do this, so their titles stay the same in any
    // language.
    title: () => "Logs",
    header: {},
  },
  ListEnvironment: {
    component: developer("CustomEnvironmentBinding"),
    // Fixed text again, hence the function; the empty `header` below still matters, as it is what
    // makes the bar appear.
    title: () => "Environment List",
    header: {},
  },
  PromptEnvironmentForm: {
    component: developer("EnvironmentFormScreen"),
    title: () => "Environment Form",
    header: {},
  },
  ListMenuCategories: { component: menu("ListMenuCategoriesBinding"), title: "screenBaseTitle.menu" },
  PromptThemeSelect: {
    component: menu("PromptThemeBinding"),
    isModal: true,
    title: "screenBaseTitle.menu",
  },
  PromptLanguage: {
    component: menu("PromptLanguageBinding"),
    title: "screenTitle.languageSettings",
    header: { titleIcon: createHeaderIcon(GlobeSvg, "primary") },
  },
  PromptSignOut: {
    component: menu("PromptSignOutBinding"),
    isModal: true,
    title: "screenBaseTitle.profile",
  },
  ShowProfile: {
    component: profile("ShowProfileBinding"),
    title: "screenBaseTitle.profile",
    header: { title: "screenTitle.profile", titleIcon: createHeaderIcon(UserSvg, "primary") },
  },
  PromptNickname: {
    component: profile("PromptNicknameBinding"),
    title: "screenBaseTitle.profile",
    header: { title: "screenTitle.updateNickname" },
  },
  PromptUserId: {
    component: profile("PromptUserIdBinding"),
    title: "screenBaseTitle.profile",
    header: { title: "screenTitle.updateUserId" },
  },
  PromptEmail: {
    component: profile("PromptEmailBinding"),
    title: "screenBaseTitle.profile",
    header: { title: "screenTitle.updateEmail" },
  },
  PromptLinkToEmail: {
    component: profile("PromptLinkToEmailBinding"),
    isModal: true,
    title: "linkToEmail.title",
  },
  PromptLinkToTelegram: {
    component: profile("PromptLinkToTelegramBinding"),
    isModal: true,
    title: "linkToTelegram.title",
  },
  PromptBaseCryptoSetting: {
    component: profile("PromptBaseCryptoBinding"),
    title: "screenBaseTitle.profile",
    header: { title: "screenTitle.selectBaseCrypt", withoutBorder: true, withLargeTitle: true },
  },
  PromptBaseFiatSetting: {
    component: profile("PromptBaseFiatBinding"),
    title: "screenBaseTitle.profile",
    header: { title: "screenTitle.selectBaseFiat", withoutBorder: true, withLargeTitle: true },
  },
  PromptAccountDeletion: {
    component: profile("PromptAccountDeletionBinding"),
    isModal: true,
    title: "screenBaseTitle.profile",
  },
  PromptOtpToDeleteAccount: {
    component: profile("PromptOtpToDeleteAccountBinding"),
    title: "screenBaseTitle.profile",
    header: { title: "screenTitle.deleteAccount" },
  },
  PromptRate: { component: feedback("PromptRateBinding"), isModal: true, title: "screenBaseTitle.menu" },
  PromptFeedback: {
    component: feedback("PromptFeedbackBinding"),
    title: "feedbackModalScreen.header",
    header: {},
  },
  ListNotifications: {
    component: menu("ListNotificationsBinding"),
    isPadded: true,
    title: "screenBaseTitle.notifications",
    header: {
      title: "screenTitle.notifications",
      titleIcon: createHeaderIcon(BellSvg, "primary"),
      BackButton: CloseButton,
      rightButton: createElement(NotificationSettingsButton),
    },
  },
  ListNotificationSettings: {
    component: menu("ListNotificationSettingsBinding"),
    title: "screenBaseTitle.notifications",
    header: { title: "screenTitle.notifications", titleIcon: createHeaderIcon(BellSvg, "primary") },
  },
  PromptAffiliateProgram: {
    component: menu("AffiliateProgramBinding"),
    title: "userSettings.affiliate",
    header: { titleIcon: createHeaderIcon(AffiliateUserSVG, "primary") },
  },
  ListPersonalData: identityScreen("ListPersonalDataBinding", "screenTitle.identityVerification"),
  PromptNameAndBirthdate: identityScreen("PromptNameAndBirthdateBinding", "screenTitle.identityInfo"),
  PromptResidentialAddress: identityScreen("PromptResidentialAddressBinding", "screenTitle.identityAddress"),
  PromptIdentityVerificationAddress: identityScreen(
    "PromptToSelectVerificationCountryBinding",
    "screenTitle.identityCountry",
  ),
  ListDocuments: identityScreen("ListDocumentsBinding", "screenTitle.identityDocuments"),
  IdentityVerificationUploadDocument: identityScreen(
    "IdentityVerificationUploadDocumentBinding",
    getUploadDocumentTitle,
  ),
  PromptToChooseIdentityFile: identityModal("PromptToChooseIdentityFileBinding", getUploadDocumentTitle),
  PromptToDeleteDocumentFile: identityModal(
    "PromptToDeleteDocumentFileBinding",
    "deleteIdentityUploadedDocument.title",
  ),
  ShowDocumentCamera: identityModal("ShowDocumentCameraBinding", "screenBaseTitle.profile"),
  PromptDocumentPermission: identityModal("PromptDocumentPermissionBinding", "screenBaseTitle.profile"),
  PromptOutputAddress: {
    component: send("PromptOutputAddressBinding"),
    title: "screenBaseTitle.sendCrypto",
    header: sendBar,
  },
  PromptOutputNetwork: {
    component: send("PromptOutputNetworkBinding"),
    title: "screenBaseTitle.sendCrypto",
    header: sendBar,
  },
  PromptAmountToSend: {
    component: send("PromptAmountToSendBinding"),
    title: "screenBaseTitle.sendCrypto",
    header: sendBar,
  },
  PromptCommentToSend: {
    component: send("PromptCommentToSendBinding"),
    title: "screenBaseTitle.sendCrypto",
    header: sendBar,
  },
  PromptCommissionForSending: {
    component: send("PromptCommissionForSendingBinding"),
    title: "screenBaseTitle.sendCrypto",
    header: sendBar,
  },
  PromptConfirmationToSendCrypto: {
    component: send("PromptConfirmationToSendCryptoBinding"),
    title: "screenBaseTitle.sendCrypto",
    header: { title: "screenTitle.sendConfirm" },
  },
  PromptOtpToSendCrypto: {
    component: send("PromptOtpToSendCryptoBinding"),
    title: "screenBaseTitle.sendCrypto",
    header: { title: "screenTitle.confirmCode" },
  },
  ListQrCodeHistory: {
    component: send("ListQrCodeHistoryBinding"),
    title: withAppName("qrCodeScreen.showHistory"),
    header: { title: "qrCodeScreen.showHistory", titleIcon: createHeaderIcon(HistorySvg, "info") },
  },
  ScanQrCodeScanner: {
    component: send("ScanQrCodeScannerBinding"),
    title: withAppName("screenTitle.qrCode"),
  },
  RedirectToSend: { component: send("RedirectToSendBinding") },
  QrRedirect: { component: send("QrRedirectBinding") },
  NotifyAboutSuccessfulSending: {
    component: send("NotifyAboutSuccessfulSendingBinding"),
    title: "screenTitle.sendSuccess",
    header: { withBackButton: false },
  },
  LinkAuthenticator: {
    component: security("LinkAuthenticatorBinding"),
    title: getLinkAuthenticatorTitle,
    header: { rightButton: createHeaderHelpButton("howToEnableTwoFa", "secure_tfa_info_icon") },
  },
  ShowTwoFaGenerateSecret: {
    component: security("ShowGeneratedSecretBinding"),
    title: "screenBaseTitle.security",
    header: { title: "secureTwoFactorAuthScreen.enableButton" },
  },
  PromptOtpToEnableTwoFa: {
    component: security("PromptOtpToEnableTwoFaBinding"),
    title: "screenBaseTitle.security",
    header: { title: "secureTwoFactorAuthScreen.enableButton" },
  },
  ShowTwoFaSettings: { component: security("ShowTwoFaStatusBinding"), title: "screenBaseTitle.security" },
  PromptOtpToChangeTwoFaSettings: {
    component: security("PromptOtpToChangeTwoFaSettingsBinding"),
    title: "screenBaseTitle.security",
    header: { title: "screenTitle.promptOtpToChange2FASettings" },
  },
  PromptOtpToDisableTwoFa: {
    component: security("PromptOtpToDisableTwoFaBinding"),
    title: "screenBaseTitle.security",
    header: { title: "screenTitle.disableTwoFactorAuth" },
  },
  CheckPin: { component: security("CheckPinBinding"), title: "screenTitle.checkYourPin" },
  PromptNewPin: { component: security("PromptNewPinBinding"), title: "screenTitle.updatePin" },
  PromptBiometricSettings: {
    component: security("PromptBiometricSettingsBinding"),
    title: "screenTitle.biometric",
    header: {},
  },
  CheckBiometricsPin: {
    component: security("CheckBiometricsPinBinding"),
    title: "screenTitle.checkYourPin",
  },
  PromptOtpToBiometrics: {
    component: security("PromptOtpToBiometricsBinding"),
    title: "screenTitle.biometric",
    header: {},
  },
  ListSessionHistory: {
    component: sessions("ListSessionHistoryBinding"),
    title: "screenBaseTitle.security",
    header: { title: "screenTitle.sessionsHistory" },
  },
  ListActiveSessions: {
    component: sessions("ListActiveSessionsBinding"),
    title: "screenBaseTitle.security",
    header: { title: "screenTitle.activeSessions" },
  },
  PromptSessionDeletion: {
    component: sessions("PromptToRemoveSessionBottomSheetBinding"),
    isModal: true,
    title: "screenBaseTitle.security",
  },
  TwoFaIntroduction: { component: security("TwoFaIntroductionBinding"), isModal: true },
  TwoFaRequired: {
    component: security("TwoFaRequiredBinding"),
    isModal: true,
    title: "2fa.requiredModal.title",
  },
  TwoFaShowSecretQr: { component: security("TwoFaShowSecretQrBinding"), isModal: true },
  TwoFaSettingsConfirmation: { component: security("PromptSettingsConfirmationBinding"), isModal: true },
  PromptTwoFaChannelInfo: { component: security("PromptTwoFaChannelInfoBinding"), isModal: true },
  ChangeAuthenticator: { component: security("ChangeAuthenticatorModalBinding"), isModal: true },
  ListAllowedIp: {
    component: sessions("ListAllowedIpsBinding"),
    title: "screenTitle.ipAllowList",
    header: { rightButton: createHeaderHelpButton("ipListsFaq", "allowed_ip_faq_icon") },
  },
  ListBlockedIp: {
    component: sessions("ListBlockedIpsBinding"),
    title: "screenTitle.ipBlockList",
    header: { rightButton: createHeaderHelpButton("ipListsFaq", "blocked_ip_faq_icon") },
  },
  PromptAddIp: {
    component: sessions("PromptAddIpBinding"),
    title: getIpListTitle,
    header: { rightButton: createHeaderHelpButton(({ type }: { type: IpType }) => getAddIpFaqLink(type)) },
  },
  PromptUpdateIp: { component: sessions("PromptUpdateIpBinding"), title: getIpListTitle, header: {} },
  PromptToDeleteIp: { component: sessions("PromptToDeleteIpBinding"), isModal: true, title: getIpListTitle },
  PromptToClearAllowedList: {
    component: sessions("PromptToClearAllowedListBinding"),
    isModal: true,
    title: "screenTitle.ipBlockList",
  },
  PromptOtpToAddIp: { component: sessions("PromptOtpToAddIpBinding"), header: ipCode },
  PromptOtpToUpdateIp: { component: sessions("PromptOtpToUpdateIpBinding"), header: ipCode },
  PromptOtpToDeleteIp: {
    component: sessions("PromptOtpToDeleteIpBinding"),
    title: "screenTitle.ipBlockList",
    header: ipCode,
  },
  PromptOtpToClearAllowedList: {
    component: sessions("PromptOtpToClearAllowedListBinding"),
    title: "screenTitle.ipBlockList",
    header: {},
  },
  PromptTutorialStart: { component: PromptTutorialStartBinding, isModal: true, isInstant: true },
  PromptCloseApp: { component: PromptCloseAppBinding, isModal: true },
};

/**
 * Builds the entry for a limits screen that has a bar. This has to remain a function declaration:
 * `phoneRoutes` calls it further up while the module loads, which works because declarations are
 * hoisted, whereas an arrow function in a `const` would throw there. The type of `name` is taken
 * from `limits`, so the compiler accepts the same names as the group itself. `PromptLimitRemoval`
 * is written out in the table because it is a sheet without a bar, and this function can't leave
 * out `header`.
 */
function limitsScreen(name: Parameters<typeof limits>[0], header: PhoneHeader = {}): PhoneRoute {
  // With the default, `limitsScreen("ShowLimitBinding")` gives the shared title and `header: {}`.
  // The empty object is truthy, so `createScreenOptions` still turns the bar on; a default of
  // undefined would leave it off for the screens that pass just a name. `ListLimits` passes its
  // own header to add an icon and drop the border.
  return {
    component: limits(name),
    title: "screenTitle.limitsSettings",
    header,
  };
}

/**
 * Counterpart of `limitsScreen` for the identity screens, which differ in their titles. A title
 * may be a key, as for `ListDocuments`, or a function of the texts and the route's params, as for
 * `IdentityVerificationUploadDocument`. It is hoisted and called by the table above in the same
 * way, and it reads `identity`, so that constant has to be initialised before the table.
 */
function identityScreen(name: Parameters<typeof identity>[0], title: ScreenTitle): PhoneRoute {
  // The header can't be set by the caller: an identity screen that needs an icon or a button in
  // its bar has to be written out in the table or get a further parameter here.
  return {
    component: identity(name),
    title,
    header: {},
  };
}

/**
 * For identity steps shown as a sheet. The title is required even though no bar displays it,
 * because `createScreenOptions` sets the screen's title for sheets too.
 */
function identityModal(name: Parameters<typeof identity>[0], title: ScreenTitle): PhoneRoute {
  // Leaving out `header` keeps `createScreenOptions` from building a bar, and `isModal` selects
  // the transparent presentation with a fade. A sheet added this way also has to satisfy the test
  // that looks for a screen behind it.
  return { component: identity(name), isModal: true, title };
}

/**
 * Used as a title by both the upload screen and the sheet for choosing a file, so the two agree
 * when they are opened with the same `type`. It receives the current texts and the route's params
 * on each call and stores nothing. `type` is optional, but the params themselves must be an
 * object, since destructuring undefined would throw.
 */
function getUploadDocumentTitle(strings: TextTable, { type }: { type?: string }): string {
  // `||` rather than `??`, so an empty name is replaced as well as a missing one. For example, if
  // the lookup gives "" or undefined, the title is the general one for identity documents; any
  // other name is used as it is.
  return getDocumentTypeName(strings, type) || strings["screenTitle.identityDocuments"];
}

/** The main screens, from left to right. */
export const phoneTabs: Readonly<Record<PhoneTabName, PhoneTab>> = {
  ListHistory: {
    component: history("ListHistoryBinding"),
    Icon: HistoryTabSvg,
    label: "bottomTab.history",
    title: "screenBaseTitle.history",
  },
  PromptCryptoToReceive: {
    component: receive("PromptCryptoToReceiveBinding"),
    Icon: ReceiveTabSvg,
    label: "bottomTab.receive",
    title: "screenBaseTitle.receive",
    initialParams: { activeTab: "receive" },
  },
  PromptSourceCryptoToExchange: {
    component: exchange("PromptSourceCryptoToExchangeBinding"),
    Icon: ExchangeTabSvg,
    label: "bottomTab.exchange",
    title: "screenBaseTitle.exchange",
    // Controls the tab's button, not whether its screen exists: a link can open the exchange while
    // the button is still hidden. Until the server has answered there is no `exchangeConfig`, so
    // `?.` gives undefined and `??` turns that into false. Afterwards `is_active` decides: true
    // shows the button and false keeps it hidden. Because this is a function of the root, the
    // answer is worked out when it is called, so a configuration that arrives late can still bring
    // the button up.
    hasButton: ({ configExchange }) => configExchange.exchangeConfig?.is_active ?? false,
  },
  PromptCryptoToSend: {
    component: send("PromptCryptoToSendBinding"),
    Icon: SendTabSvg,
    label: "bottomTab.send",
    title: "screenBaseTitle.sendCrypto",
  },
  ListWallets: {
    component: ListWalletsBinding,
    Icon: WalletsTabSvg,
    label: "bottomTab.wallets",
    title: withAppName("bottomTab.wallets"),
  },
  Debug: {
    component: developer("DebugBinding"),
    Icon: DebugTabSvg,
    // Also a function, so the setting is read when the tabs are worked out and not once while the
    // module loads. `Debug` is the only tab that depends on `isAvailable`, and the only one
    // without a label or a title.
    isAvailable: ({ debug }) => debug.debugEnabled,
  },
};
