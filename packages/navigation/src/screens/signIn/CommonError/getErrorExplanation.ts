import { type ErrorObject, NETWORK_ERROR } from "common";
import {
  InternalError,
  MaintenanceError,
  ErrorRecognizerStatic as Recognizer,
  type TextKey,
  UnknownServerError,
} from "core";

/** These names appear in the log of sign-outs. */
export enum CommonErrorReason {
  Unknown,
  WrongDateTimeSettings,
  Maintenance,
  TokenInvalid,
  TwoFaCodeMismatchInRest,
  NetworkUnavailable,
  UserIpNotInAllowedList,
  UserIpInBlockedList,
  UserBanned,
  AccountsAuthRejected,
}

export type ErrorButtonAction = "tryAgain" | "signOut" | "goToSupport" | "clear";

/** Describes how the app explains an error to the user, and which buttons it offers. */
export interface ErrorExplanation {
  reason: CommonErrorReason;
  message: TextKey;
  description?: TextKey;
  content?: string;
  button: TextKey;
  buttonAction: ErrorButtonAction;
  secondButton?: { title: TextKey; buttonAction: ErrorButtonAction };
}

const REFUSED = {
  message: "SignIn.failed.title",
  button: "SignIn.failed.button",
  buttonAction: "signOut",
} as const;

const BROKEN = {
  reason: CommonErrorReason.Unknown,
  message: "authErrorScreen.title",
  description: "authErrorScreen.caption",
} as const;

/** For errors that match none of the `CASES`. The screen also shows their details. */
const UNRECOGNIZED: ErrorExplanation = {
  ...BROKEN,
  button: "authErrorScreen.tryAgain",
  buttonAction: "tryAgain",
};

/** How far off the phone's clock can be before the app blames it for a rejected one-time code, in milliseconds. */
const SMALL_CLOCK_ERROR = 60_000;

/** The errors that the app can explain. If several cases match an error, the first one applies. */
const CASES: readonly [is: (error: ErrorObject, clockDistance: number) => boolean, ErrorExplanation][] = [
  [
    (error) => Recognizer.isTokenExpiredInRest(error) || Recognizer.isTokenExpiredInJsonRpc(error),
    {
      reason: CommonErrorReason.AccountsAuthRejected,
      message: "error.sessionExpired.title",
      description: "error.sessionExpired.desc",
      button: "error.sessionExpired.btn",
      buttonAction: "signOut",
    },
  ],
  [
    ({ kind, description }) => kind === NETWORK_ERROR && isTimeRelatedIssue(description),
    {
      reason: CommonErrorReason.WrongDateTimeSettings,
      message: "Chain_Validation_Faild_Title",
      description: "Chain_Validation_Faild_Description",
      button: "authErrorScreen.tryAgain",
      buttonAction: "tryAgain",
    },
  ],
  [
    (error) => Recognizer.isMaintenance(error) || error.raw instanceof MaintenanceError,
    {
      reason: CommonErrorReason.Maintenance,
      message: "Error.underMaintenance",
      description: "Error.checkBackSoon",
      button: "authErrorScreen.contactSupport",
      buttonAction: "goToSupport",
      // Let the user try again, because nothing tells the app when the server is available again.
      secondButton: { title: "authErrorScreen.tryAgain", buttonAction: "tryAgain" },
    },
  ],
  [
    ({ raw }) => raw instanceof InternalError,
    { ...BROKEN, content: "-32603 InternalError", button: "GoBack.text", buttonAction: "clear" },
  ],
  [
    ({ raw }) => raw instanceof UnknownServerError,
    { ...BROKEN, content: "9999 UnknownServerError", button: "GoBack.text", buttonAction: "clear" },
  ],
  [
    (error) => Recognizer.isTokenInvalidInRest(error) || Recognizer.isTokenInvalidInJsonRpc(error),
    { ...REFUSED, reason: CommonErrorReason.TokenInvalid, description: "SignIn.failed.description" },
  ],
  [
    ({ kind }) => kind === NETWORK_ERROR,
    {
      reason: CommonErrorReason.NetworkUnavailable,
      message: "Error.no.internet.title",
      description: "Error.no.internet.description",
      button: "authErrorScreen.tryAgain",
      buttonAction: "tryAgain",
    },
  ],
  [
    (error, clockDistance) =>
      Recognizer.isCodeMismatchInRest(error) && Math.abs(clockDistance) > SMALL_CLOCK_ERROR,
    {
      reason: CommonErrorReason.WrongDateTimeSettings,
      message: "errors.2faMismatch",
      description: "errors.incorrectSystemTime",
      button: "authErrorScreen.tryAgain",
      buttonAction: "tryAgain",
    },
  ],
  [
    Recognizer.isCodeMismatchInRest,
    {
      reason: CommonErrorReason.TwoFaCodeMismatchInRest,
      message: "errors.2faMismatch",
      button: "authErrorScreen.tryAgain",
      buttonAction: "tryAgain",
    },
  ],
  [
    (error) => Recognizer.isUserIpInBlockedList(error) || Recognizer.isUserIpInBlockedListRest(error),
    {
      ...REFUSED,
      reason: CommonErrorReason.UserIpInBlockedList,
      description: "errors.userIpIsInBlockedList",
    },
  ],
  [
    (error) => Recognizer.isUserIpNotInAllowedList(error) || Recognizer.isUserIpNotInAllowedListRest(error),
    {
      ...REFUSED,
      reason: CommonErrorReason.UserIpNotInAllowedList,
      description: "errors.userIpIsNotInAllowedList",
    },
  ],
  [
    Recognizer.isUserBannedInRest,
    {
      ...REFUSED,
      reason: CommonErrorReason.UserBanned,
      description: "errors.userBanned",
      button: "authErrorScreen.contactSupport",
      buttonAction: "goToSupport",
    },
  ],
  [
    Recognizer.isUserBannedInJsonRpc,
    {
      reason: CommonErrorReason.UserBanned,
      message: "userBlocked.errorTItle",
      description: "userBlocked.errorDescription",
      button: "userBlocked.goBack",
      buttonAction: "signOut",
      secondButton: { title: "userBlocked.contactSupport", buttonAction: "goToSupport" },
    },
  ],
];

export function getErrorExplanation(error: ErrorObject, clockDistance: number): ErrorExplanation {
  return CASES.find(([is]) => is(error, clockDistance))?.[1] ?? UNRECOGNIZED;
}

/**
 * Whether a wrong clock may have caused the error. If the clock is wrong, valid certificates seem to have expired or
 * not to be valid yet.
 */
function isTimeRelatedIssue(description = ""): boolean {
  return ["Chain validation failed", "Could not validate certificate"].some((text) =>
    description.includes(text),
  );
}
