/*
 * Declares the routes for PIN, biometrics and two-factor authentication. Setting up two-factor
 * authentication spans several screens, and `onTwoFaEnabled` travels with them as the path to use
 * once it is enabled. The one-time code prompts have a `linkOpens` screen, so a link to one names
 * an earlier or more general screen: enabling names the authenticator screen, which shares the
 * `providerKindToSetUp` parameter with it. Secrets use the secret parameter helpers, and the old
 * PIN is held in memory only. Modal screens mostly share `MENU` as the screen below them.
 */
import { TwoFaProviderKind } from "api";
import type { Path } from "common";
import type { RouteTable } from "../RouteDefinition";
import {
  memoryOnly,
  nestedPath,
  neverWrittenToPath,
  type Param,
  required,
  secretInMemory,
  secretText,
  text,
} from "../routeParams";

/**
 * Builds a text parameter that holds a two-factor provider and limits which providers it
 * publishes. Without a second argument, the list is every value of the enum, as for the "type"
 * parameter of the introduction and channel info screens. `providerKindToSetUp` passes a shorter
 * list, so a provider added to the enum is published by the default form at once, but has to be
 * added by hand to the set-up form. The default needs the enum at run time, which is why it is
 * imported as a value and not as a type.
 */
function providerKind(
  key: string,
  kinds: string[] = Object.values(TwoFaProviderKind),
): Param<TwoFaProviderKind> {
  // `publish` has to come after the spread, or a `publish` that `text` may bring along would
  // replace it. Reading and writing stay those of `text`; the list is consulted only in `publish`.
  // A missing or unlisted kind becomes undefined instead of raising an error. For
  // `providerKindToSetUp`, Akm comes out as Akm, while a provider outside its two-item list comes
  // out as undefined, just as if none had been given. Screens that take the parameter without
  // `required` therefore need to handle the case of no provider.
  return { ...text(key), publish: (kind) => (kind && kinds.includes(kind) ? kind : undefined) };
}

/** Links can't choose Telegram here, because the app would send a code by Telegram without asking the user. */
const providerKindToSetUp = providerKind("providerKind", [TwoFaProviderKind.Common, TwoFaProviderKind.Akm]);

/**
 * The screen that the back button opens if a link has opened a modal screen. In wide windows, this is the wallet list,
 * because modal screens don't belong to a particular page there.
 */
const MENU = { phone: "ListSecuritySettings", wide: "ListWallets" } as const;

/** PIN, biometrics and two-factor authentication. */
export const securityRoutes = {
  LIST_SECURITY_SETTINGS_ROUTE: {
    screen: "ListSecuritySettings",
    segment: "security",
    params: { onTwoFaEnabled: nestedPath("onEnabled"), code: secretText("c") },
  },
  CHECK_PIN_ROUTE: {
    screen: "CheckPin",
    segment: "checkPin",
    withoutAds: true,
    wide: "securityPin",
  },
  CHECK_BIOMETRICS_PIN_ROUTE: {
    screen: "CheckBiometricsPin",
    segment: "checkBiometricsPin",
    linkOpens: "PromptBiometricSettings",
    withoutAds: true,
    wide: "securityPin",
  },
  PROMPT_OTP_TO_BIOMETRICS_ROUTE: {
    screen: "PromptOtpToBiometrics",
    segment: "otpToBiometricsPin",
    linkOpens: "PromptBiometricSettings",
    withoutAds: true,
    below: "PromptBiometricSettings",
    wide: "securityPin",
  },
  PROMPT_BIOMETRIC_SETTINGS_ROUTE: {
    screen: "PromptBiometricSettings",
    segment: "biometricSettings",
    wide: "securityPin",
  },
  PROMPT_NEW_PIN_ROUTE: {
    screen: "PromptNewPin",
    segment: "updatePin",
    withoutAds: true,
    params: { oldPin: secretInMemory(), load: memoryOnly<boolean>() },
    chain: "onReading",
    wide: "securityPin",
  },
  NOTIFY_ABOUT_SUCCESSFUL_PIN_CHANGE: { segment: "pinChangeSuccess", withoutAds: true, wide: "securityPin" },

  SHOW_TWO_FA_SETTINGS_ROUTE: {
    screen: "ShowTwoFaSettings",
    segment: "2fa",
    wide: "securityTwoFa",
  },
  TWO_FA_SETTINGS_CONFIRM: {
    kind: "TWO_FA_SETTINGS_CONFIRM_ROUTE",
    screen: "TwoFaSettingsConfirmation",
    below: "ListSecuritySettings",
    wide: "modal",
  },
  SHOW_TWO_FA_GENERATED_SECRET_ROUTE: {
    screen: "ShowTwoFaGenerateSecret",
    segment: "2faSecret",
    // If a link opens this route, the phone shows the sheet `TwoFaIntroduction` instead, because links can't set
    // `providerKind`.
    needsScreenBehind: true,
    params: {
      onTwoFaEnabled: nestedPath("onEnabled"),
      code: secretText("c"),
      providerKind: memoryOnly<TwoFaProviderKind>(),
    },
    wide: "securityTwoFa",
  },
  LIST_AUTH_APPS_ROUTE: { segment: "authApps", wide: "securityTwoFa" },
  PROMPT_GET_AUTH_APP_ROUTE: {
    screen: "PromptGetAuthApp",
    segment: "getAuthApp",
    below: MENU,
    chain: "always",
    wide: "modal",
  },
  TWO_FA_INTRODUCTION_ROUTE: {
    screen: "TwoFaIntroduction",
    segment: "2faIntroduction",
    withoutAds: true,
    below: MENU,
    params: { providerKind: neverWrittenToPath(providerKind("type")) },
    wide: "modal",
  },
  TWO_FA_SHOW_SECRET_QR_ROUTE: {
    screen: "TwoFaShowSecretQr",
    segment: "2faSecretQr",
    below: MENU,
    params: { secret: secretInMemory() },
    wide: "modal",
  },
  PROMPT_OTP_TO_ENABLE_TWO_FA_ROUTE: {
    screen: "PromptOtpToEnableTwoFa",
    segment: "enable2fa",
    linkOpens: "LinkAuthenticator",
    withoutAds: true,
    below: { phone: "ListMenuCategories", wide: "ListSecuritySettings" },
    params: {
      onTwoFaEnabled: nestedPath("onEnabled"),
      secret: secretText("s"),
      providerKind: providerKindToSetUp,
    },
    wide: "securityTwoFa",
  },
  PROMPT_OTP_TO_DISABLE_TWO_FA_ROUTE: {
    screen: "PromptOtpToDisableTwoFa",
    segment: "disable2fa",
    linkOpens: "ListSecuritySettings",
    withoutAds: true,
    below: { phone: "ListMenuCategories", wide: "ShowTwoFaSettings" },
    params: {
      providerKind: memoryOnly<TwoFaProviderKind>(),
      redirectToEnableKind: memoryOnly<TwoFaProviderKind>(),
    },
    wide: "securityTwoFa",
  },
  PROMPT_OTP_TO_CHANGE_TWO_FA_SETTINGS_ROUTE: {
    screen: "PromptOtpToChangeTwoFaSettings",
    segment: "edit2faSettings",
    linkOpens: "ShowTwoFaSettings",
    withoutAds: true,
    below: { phone: "ListMenuCategories", wide: "ShowTwoFaSettings" },
    params: { included: memoryOnly<string[]>(), excluded: memoryOnly<string[]>() },
    wide: "securityTwoFa",
  },
  TWO_FA_CHANNEL_INFO_ROUTE: {
    screen: "PromptTwoFaChannelInfo",
    segment: "2faChannelInfo",
    below: MENU,
    params: { providerKind: required(providerKind("type")) },
    chain: "always",
    wide: "modal",
  },
  TWO_FA_REQUIRED_ROUTE: {
    screen: "TwoFaRequired",
    segment: "2faRequired",
    withoutAds: true,
    below: MENU,
    chain: "always",
    wide: "modal",
  },
  LINK_AUTHENTICATOR_ROUTE: {
    screen: "LinkAuthenticator",
    segment: "linkAuthenticator",
    withoutAds: true,
    params: { providerKind: providerKindToSetUp, onTwoFaEnabled: memoryOnly<Path>() },
    wide: "securityTwoFa",
  },
  CHANGE_AUTHENTICATOR_ROUTE: {
    screen: "ChangeAuthenticator",
    below: "ListSecuritySettings",
    params: { provider: memoryOnly<TwoFaProviderKind>() },
    wide: "modal",
  },
} as const satisfies RouteTable;
