/*
 * Lists the app's general screens, such as the menu, settings, feedback and debugging, as one
 * constant table of plain data. Each entry names a screen, and most also give the path segment and
 * options for where the screen appears. Nothing is computed here, so a changed segment directly
 * changes the path of that screen.
 */
import type { RouteTable } from "../RouteDefinition";
import { integer, memory, required, secretMemory } from "../routeParams";

/**
 * `LIST_WALLETS_FILTER` has no segment, so code that goes through the table can't assume that one
 * exists. `phoneTab` can be 0, so test it against undefined and not for truthiness. `below` is
 * either one screen name or an object with separate names for `phone` and `wide`. The feedback
 * rating is read as a whole number: "r=4" and "r=4.5" both give 4, and "r=abc" gives undefined,
 * which counts as missing for a required parameter.
 */
export const generalRoutes = {
  LIST_WALLETS_ROUTE: { screen: "ListWallets", segment: "", phoneTab: 0 },
  LIST_WALLETS_FILTER: { screen: "ListWalletOptions" },
  LIST_MENU_CATEGORIES_ROUTE: {
    screen: "ListMenuCategories",
    segment: "menu",
    chain: "always",
    wide: "menuHeader",
  },
  PROMPT_THEME_ROUTE: {
    screen: "PromptThemeSelect",
    below: "ListMenuCategories",
    segment: "theme",
    chain: "always",
    wide: "settingsHeader",
  },
  PROMPT_LANGUAGE_ROUTE: {
    screen: "PromptLanguage",
    below: "ListMenuCategories",
    segment: "lang",
    chain: "always",
    wide: "settingsHeader",
  },
  LIST_NOTIFICATIONS_ROUTE: {
    screen: "ListNotifications",
    segment: "log",
    chain: "always",
    wide: "settingsHeader",
  },
  LIST_NOTIFICATION_SETTINGS_ROUTE: { screen: "ListNotificationSettings", segment: "logOpt" },
  PROMPT_AFFILIATE_PROGRAM_ROUTE: {
    screen: "PromptAffiliateProgram",
    segment: "affProgram",
    chain: "always",
  },
  PROMPT_RATE_ROUTE: {
    screen: "PromptRate",
    segment: "appRate",
    below: { phone: "ListMenuCategories", wide: "ListWallets" },
    params: { rating: memory<number>() },
    chain: "always",
    wide: "modal",
  },
  PROMPT_FEEDBACK_ROUTE: {
    screen: "PromptFeedback",
    segment: "appFeedback",
    params: { rating: required(integer("r")), email: secretMemory(), message: secretMemory() },
    chain: "always",
    wide: "modal",
  },
  PROMPT_SIGN_OUT_ROUTE: { screen: "PromptSignOut", segment: "signOut", chain: "always" },
  PROMPT_CLOSE_APP_ROUTE: { screen: "PromptCloseApp", segment: "closeApp", chain: "onReading" },
  PROMPT_TUTORIAL_START_ROUTE: {
    screen: "PromptTutorialStart",
    segment: "buyTutorial",
    chain: "always",
    wide: "modal",
  },
  FALL_BACK_ROUTE: { screen: "FallBack", segment: "404" },
  DEBUG_ROUTE: { screen: "Debug", segment: "debug", phoneTab: 5, developerOnly: true },
  LIST_LOGS_ROUTE: { screen: "ListLogs", segment: "debugLogs", developerOnly: true },
  LIST_SIGN_OUT_REASON_LOGS_ROUTE: {
    screen: "ListSignOutReasonLogs",
    segment: "signOutLogs",
    developerOnly: true,
  },
  LIST_ENVIRONMENT_ROUTE: { screen: "ListEnvironment", segment: "debugEnvs", developerOnly: true },
  PROMPT_ENVIRONMENT_FORM_ROUTE: {
    screen: "PromptEnvironmentForm",
    segment: "debugNewEnv",
    developerOnly: true,
  },
} as const satisfies RouteTable;
