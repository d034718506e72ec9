/*
 * Checks which screen, if any, `AuthNavigationHelperImpl` puts over the app in a given situation.
 * The helper gets plain objects in place of the services it reads, so no server or timers are
 * needed. `atWork` describes a user who sees no such screen, and each row of the table replaces
 * some of its members through the small builder functions. Many rows combine two conditions, and
 * so fix which of them wins: a new user is congratulated even if the token has expired, for
 * instance.
 */
import { type Account, CommonErrorCode, RestErrorCode } from "api";
import {
  ConnectionStatus,
  type ErrorObject,
  ErrorRepositoryImpl,
  FULFILLED,
  GENERAL_JSON_RPC_ERROR,
  GENERAL_REST_CLIENT_ERROR,
  NETWORK_ERROR,
  PENDING,
  REJECTED,
  RETRY_STRATEGY_CANCELED,
  RETRY_STRATEGY_GAVE_UP,
  RETRY_STRATEGY_IDLE,
  RETRY_STRATEGY_PENDING,
  RETRY_STRATEGY_SUCCEEDED,
  type RetryResult,
  UNKNOWN_ERROR,
} from "common";
import { expect, it } from "vitest";
import type { AccountState } from "../account";
import {
  ASK_NEW_PIN,
  ASK_OTP,
  ASK_PIN,
  AUTHORIZED,
  AuthNavigationHelperImpl,
  type AuthResult,
  type AuthRouteKind,
  CONGRATULATE,
  MULTI_FACTOR,
  NO_LOCAL_RECORD,
  PRE_AUTH,
  PRE_CLOSE_MESSAGE,
  type PreAuthCredentials,
  SHOW_ACCOUNT_ERROR,
  SHOW_AUTH_ERROR,
  SHOW_CONNECTION_ERROR,
  SHOW_CRITICAL_ERROR,
  SHOW_PENDING_AUTH,
  SHOW_PENDING_CONNECTION,
  TOKEN_EXPIRED_ERROR,
  UNAUTHORIZED,
  WELCOME,
} from ".";

/**
 * Names the members that the helper's constructor takes, all optional, so that a row can give just
 * those it changes.
 */
type Situation = Partial<ConstructorParameters<typeof AuthNavigationHelperImpl>[0]>;

const offline: ErrorObject = { kind: NETWORK_ERROR };
/**
 * Although this is an error, the table expects the PIN screen for it and no error in the route, so
 * that the user can try again.
 */
const wrongPin: ErrorObject = {
  kind: GENERAL_REST_CLIENT_ERROR,
  body: { code: RestErrorCode.PinInvalid },
  statusCode: 400,
};
/**
 * Has the JSON-RPC kind, because it stands for the answer to the authorization of a connection. It
 * leads back to the PIN screen, while other failures of that step show an error.
 */
const expired: ErrorObject = { kind: GENERAL_JSON_RPC_ERROR, body: { code: CommonErrorCode.TokenExpired } };
/**
 * The error that the route carries when connecting was cancelled and the connection itself has no
 * error to show.
 */
const unexplained: ErrorObject = { kind: UNKNOWN_ERROR, description: "exception.stage.auth05" };

const signedIn: AuthResult = {
  kind: AUTHORIZED,
  credentials: { isPreAuth: false, isDirect: true, accessToken: "access", refreshToken: "refresh" },
};
const halfSignedIn: AuthResult = {
  kind: MULTI_FACTOR,
  credentials: { isPreAuth: false, isDirect: false, multiFactorToken: "token" },
};

const auth = (result: AuthResult): Situation => ({ authState: { latest: { status: FULFILLED, result } } });
/**
 * The cast hides that most fields are missing. Add a field here if the helper starts to read it.
 */
const preAuth = (credentials: Partial<PreAuthCredentials>) =>
  auth({ kind: PRE_AUTH, credentials: { isNew: false, hasPin: true, ...credentials } as PreAuthCredentials });
/**
 * The current connection has the id "2" in each row. An account record with "2" was therefore
 * authorized on this connection, and one with "1" on an earlier connection.
 */
const socket = (latestStatus: ConnectionStatus, latestError?: ErrorObject): Situation => ({
  connectionState: { latestStatus, latestError, id: "2" },
});
/**
 * Without arguments, this describes an app that hasn't tried to connect yet: nothing is running
 * and there is no earlier result.
 */
const retry = (latestResult?: RetryResult, isRunning = false): Situation => ({
  retryStrategyState: {
    latestStatus: isRunning ? RETRY_STRATEGY_PENDING : RETRY_STRATEGY_IDLE,
    latestResult,
  },
});
/**
 * `state` is the current authorization attempt, while `before` holds what is left of earlier ones:
 * the last loaded account or the last failure. A pending attempt is covered by a screen if there
 * is no such account, and by nothing if there is one.
 */
const account = (state: AccountState, before: Partial<Situation["accountStore"]> = {}): Situation => ({
  accountStore: { state, account: undefined, failure: undefined, ...before },
});
/**
 * Only `connectionId` exists at run time. The empty spread just satisfies the type.
 */
const record = (connectionId: string) => ({ ...({} as Account), connectionId });
const accountOn = (connectionId: string) =>
  account({ status: FULFILLED, result: record(connectionId) }, { account: record(connectionId) });

const closed = socket(ConnectionStatus.Closed);
const stale: Situation = { freshAccessTokenState: { isStale: true } };
const staleStep: Situation = { freshMultiFactorTokenState: { isStale: true } };

/**
 * The user is signed in and connected, and their account is loaded. Each test case only lists how it differs from this.
 */
const atWork = {
  ...auth(signedIn),
  ...socket(ConnectionStatus.Open),
  ...retry(RETRY_STRATEGY_SUCCEEDED),
  ...accountOn("2"),
  criticalErrorState: { latest: undefined },
  errorRepository: new ErrorRepositoryImpl(),
  freshAccessTokenState: { isStale: false },
  freshMultiFactorTokenState: { isStale: false },
  localization: { getTranslation: (key: string) => key },
  telegramMiniApp: { appShouldBeClosed: false },
} as Required<Situation>;

// Each row holds a name, the changes to `atWork`, the expected screen and the expected error.
// `undefined` as the screen means that the app stays visible. Rows without a fourth value also
// check that the route carries no error.
it.each<[string, Situation[], AuthRouteKind | undefined, ErrorObject?]>([
  ["signed in and connected", [], undefined],
  [
    "critical error while signed out",
    [auth({ kind: UNAUTHORIZED, reason: NO_LOCAL_RECORD }), { criticalErrorState: { latest: offline } }],
    SHOW_CRITICAL_ERROR,
    offline,
  ],
  [
    "Telegram mini app that has to be closed",
    [{ telegramMiniApp: { appShouldBeClosed: true } }],
    PRE_CLOSE_MESSAGE,
  ],

  ["app just started", [{ authState: { latest: undefined } }], SHOW_PENDING_AUTH],
  ["sign-in in progress", [{ authState: { latest: { status: PENDING } } }], SHOW_PENDING_AUTH],
  ["wrong PIN", [{ authState: { latest: { status: REJECTED, error: wrongPin } } }], ASK_PIN],
  [
    "sign-in failed",
    [{ authState: { latest: { status: REJECTED, error: offline } } }],
    SHOW_AUTH_ERROR,
    offline,
  ],
  ["signed out", [auth({ kind: UNAUTHORIZED, reason: NO_LOCAL_RECORD })], WELCOME],
  ["one-time code not entered yet", [auth(halfSignedIn)], ASK_OTP],
  [
    "token expired before the one-time code was entered",
    [auth(halfSignedIn), staleStep],
    TOKEN_EXPIRED_ERROR,
  ],
  ["new user, even if the token has expired", [preAuth({ isNew: true }), staleStep], CONGRATULATE],
  ["token expired before the PIN was entered", [preAuth({}), staleStep], TOKEN_EXPIRED_ERROR],
  ["PIN not entered yet", [preAuth({})], ASK_PIN],
  ["user without a PIN", [preAuth({ hasPin: false })], ASK_NEW_PIN],

  ["connecting for the first time", [closed, retry(undefined, true)], SHOW_PENDING_CONNECTION],
  [
    "connecting again because the user has asked for it",
    [closed, retry(RETRY_STRATEGY_GAVE_UP, true)],
    SHOW_PENDING_CONNECTION,
  ],
  ["reconnecting with an expired token", [closed, stale, retry(RETRY_STRATEGY_SUCCEEDED, true)], undefined],
  ["connection lost and token expired", [closed, stale], ASK_PIN],
  ["token expired before the connection was authorized", [stale, account(undefined)], ASK_PIN],
  ["token expired after an earlier connection was authorized", [stale, accountOn("1")], ASK_PIN],
  ["token expired after this connection was authorized", [stale], undefined],
  ["connection just lost", [closed], undefined],
  ["not connecting yet", [closed, retry()], SHOW_PENDING_CONNECTION],
  [
    "no network",
    [socket(ConnectionStatus.Closed, offline), retry(RETRY_STRATEGY_GAVE_UP)],
    SHOW_CONNECTION_ERROR,
    offline,
  ],
  [
    "connecting cancelled by the user",
    [closed, retry(RETRY_STRATEGY_CANCELED)],
    SHOW_CONNECTION_ERROR,
    unexplained,
  ],

  ["just connected", [account(undefined)], SHOW_PENDING_AUTH],
  ["authorizing the first connection", [account({ status: PENDING })], SHOW_PENDING_AUTH],
  ["authorizing a new connection", [account({ status: PENDING }, { account: record("1") })], undefined],
  [
    "connection lost again while it was being authorized",
    [closed, account({ status: PENDING }, { account: record("1"), failure: offline })],
    undefined,
  ],
  [
    "connection lost before it was authorized for the first time",
    [closed, account(undefined)],
    SHOW_PENDING_CONNECTION,
  ],
  [
    "retrying after the first authorization has failed",
    [account({ status: PENDING }, { failure: offline })],
    SHOW_ACCOUNT_ERROR,
    offline,
  ],
  ["access token rejected as expired", [account({ status: REJECTED, error: expired })], ASK_PIN],
  ["authorization failed", [account({ status: REJECTED, error: offline })], SHOW_ACCOUNT_ERROR, offline],
])(
  "chooses the screen that covers the app in this situation, if any: %s",
  (_situation, changes, kind, error) => {
    // Replaces whole members from left to right, so the last change to a member wins. For `[stale,
    // accountOn("1")]`, the access token becomes stale and the account belongs to connection "1",
    // while the socket from `atWork` keeps the id "2". The empty target keeps `atWork` unchanged
    // for the next row.
    const { route } = new AuthNavigationHelperImpl(Object.assign({}, atWork, ...changes));
    expect([route?.kind, route?.params?.error]).toEqual([kind, error]);
  },
);
