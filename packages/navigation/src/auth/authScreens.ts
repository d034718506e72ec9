/*
 * Maps the kind of the current sign-in route to the screens that the sign-in navigator offers for
 * it. `AuthStack` looks up the list by `route.kind`, resolves the titles with the current strings
 * and passes the route's parameters to the component. Several kinds share a component:
 * `CommonErrorBinding` serves four of them and `PendingProcessBinding` two. The `Record` type
 * demands an entry for every kind, so a new kind without screens doesn't compile.
 */
import {
  ASK_NEW_PIN,
  ASK_OTP,
  ASK_PIN,
  type AuthRouteKind,
  CONGRATULATE,
  PRE_CLOSE_MESSAGE,
  SHOW_ACCOUNT_ERROR,
  SHOW_AUTH_ERROR,
  SHOW_CONNECTION_ERROR,
  SHOW_CRITICAL_ERROR,
  SHOW_PENDING_AUTH,
  SHOW_PENDING_CONNECTION,
  type TextKey,
  type TextTable,
  TOKEN_EXPIRED_ERROR,
  WELCOME,
} from "core";
import type { ComponentType } from "react";
import { DEFAULT_ROUTE_NAME } from "ui";
import { AuthByOtpBinding } from "../screens/signIn/AuthByOtp";
import { CheckPinBinding } from "../screens/signIn/CheckPin";
import { CommonErrorBinding } from "../screens/signIn/CommonError";
import { CongratulationsBinding } from "../screens/signIn/Congratulations";
import { CreatePinBinding } from "../screens/signIn/CreatePin";
import { MdCreateWalletBinding } from "../screens/signIn/CreateWallet";
import { WebLoginBinding } from "../screens/signIn/MdLogin";
import { PendingProcessBinding } from "../screens/signIn/PendingProcess";
import { PreCloseMessageBinding } from "../screens/signIn/PreCloseMessage";
import { TokenExpiredErrorBinding } from "../screens/signIn/TokenExpiredError";
import { WelcomeBinding } from "../screens/signIn/Welcome";

interface AuthScreen {
  /**
   * Must be unique within its list, because it is both the React key and the navigator's name for
   * the screen. The tests compare the current route with these names, for example "CheckPin".
   */
  name: string;
  /**
   * Either a key of the text table or a function that builds the title from several parts.
   * `AuthStack` tells them apart with `typeof`.
   */
  title: TextKey | ((strings: TextTable) => string);
  /**
   * `never` lets components with different props share one table. In return, the compiler can't
   * check the props here, and `AuthStack` has to cast the component before it creates the element.
   */
  component: ComponentType<never>;
}

/** The screens of the sign-in stack for each kind of route. If a route has several screens, the first one is opened. */
export const authScreens: Readonly<Record<AuthRouteKind, readonly AuthScreen[]>> = {
  [PRE_CLOSE_MESSAGE]: [
    { name: "PreCloseMessage", title: getAuthErrorTitle, component: PreCloseMessageBinding },
  ],
  [SHOW_CRITICAL_ERROR]: [{ name: "CriticalError", title: getAuthErrorTitle, component: CommonErrorBinding }],
  [SHOW_PENDING_AUTH]: [
    { name: "PendingAuth", title: "screenTitle.pendingAuth", component: PendingProcessBinding },
  ],
  [ASK_PIN]: [{ name: "CheckPin", title: "screenTitle.checkPin", component: CheckPinBinding }],
  [TOKEN_EXPIRED_ERROR]: [
    { name: "TokenExpiredError", title: getAuthErrorTitle, component: TokenExpiredErrorBinding },
  ],
  [SHOW_AUTH_ERROR]: [{ name: "AuthError", title: getAuthErrorTitle, component: CommonErrorBinding }],
  [WELCOME]: [
    { name: "Welcome", title: "screenTitle.welcome", component: WelcomeBinding },
    { name: "MdLogin", title: "screenTitle.mdLogin", component: WebLoginBinding },
    { name: "CreateWallet", title: "screenTitle.createWallet", component: MdCreateWalletBinding },
  ],
  [ASK_OTP]: [{ name: "AuthByOtp", title: "screenTitle.authByOtp", component: AuthByOtpBinding }],
  [CONGRATULATE]: [
    { name: "Congratulations", title: "screenTitle.congratulations", component: CongratulationsBinding },
  ],
  [ASK_NEW_PIN]: [{ name: "CreatePin", title: "screenTitle.createPin", component: CreatePinBinding }],
  [SHOW_PENDING_CONNECTION]: [
    { name: "PendingConnection", title: "screenTitle.pendingConnection", component: PendingProcessBinding },
  ],
  [SHOW_CONNECTION_ERROR]: [
    { name: "ConnectionError", title: "screenTitle.connectionError", component: CommonErrorBinding },
  ],
  [SHOW_ACCOUNT_ERROR]: [
    { name: "AccountStoreError", title: "screenTitle.accountStoreError", component: CommonErrorBinding },
  ],
};

/**
 * Joins the translated text and the default name, as in "Error | Name" for the text "Error". It
 * has to stay a function declaration: the table above refers to it while the module loads, and a
 * `const` would not be initialized yet.
 */
function getAuthErrorTitle(strings: TextTable): string {
  return `${strings["screenTitle.authError"]} | ${DEFAULT_ROUTE_NAME}`;
}
