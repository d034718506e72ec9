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

type Situation = Partial<ConstructorParameters<typeof AuthNavigationHelperImpl>[0]>;

const offline: ErrorObject = { kind: NETWORK_ERROR };
const wrongPin: ErrorObject = {
  kind: GENERAL_REST_CLIENT_ERROR,
  body: { code: RestErrorCode.PinInvalid },
  statusCode: 400,
};
const expired: ErrorObject = { kind: GENERAL_JSON_RPC_ERROR, body: { code: CommonErrorCode.TokenExpired } };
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
const preAuth = (credentials: Partial<PreAuthCredentials>) =>
  auth({ kind: PRE_AUTH, credentials: { isNew: false, hasPin: true, ...credentials } as PreAuthCredentials });
const socket = (latestStatus: ConnectionStatus, latestError?: ErrorObject): Situation => ({
  connectionState: { latestStatus, latestError, id: "2" },
});
const retry = (latestResult?: RetryResult, isRunning = false): Situation => ({
  retryStrategyState: {
    latestStatus: isRunning ? RETRY_STRATEGY_PENDING : RETRY_STRATEGY_IDLE,
    latestResult,
  },
});
const account = (state: AccountState, before: Partial<Situation["accountStore"]> = {}): Situation => ({
  accountStore: { state, account: undefined, failure: undefined, ...before },
});
const record = (connectionId: string) => ({ ...({} as Account), connectionId });
const accountOn = (connectionId: string) =>
  account({ status: FULFILLED, result: record(connectionId) }, { account: record(connectionId) });

const closed = socket(ConnectionStatus.Closed);
const stale: Situation = { freshAccessTokenState: { isStale: true } };
const staleStep: Situation = { freshMultiFactorTokenState: { isStale: true } };

/** A user at work: signed in, connected, account loaded. Each case says what differs. */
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

it.each<[string, Situation[], AuthRouteKind | undefined, ErrorObject?]>([
  ["at work", [], undefined],
  [
    "server broken",
    [auth({ kind: UNAUTHORIZED, reason: NO_LOCAL_RECORD }), { criticalErrorState: { latest: offline } }],
    SHOW_CRITICAL_ERROR,
    offline,
  ],
  ["to be closed", [{ telegramMiniApp: { appShouldBeClosed: true } }], PRE_CLOSE_MESSAGE],

  ["just started", [{ authState: { latest: undefined } }], SHOW_PENDING_AUTH],
  ["signing in", [{ authState: { latest: { status: PENDING } } }], SHOW_PENDING_AUTH],
  ["PIN refused", [{ authState: { latest: { status: REJECTED, error: wrongPin } } }], ASK_PIN],
  [
    "sign-in failed",
    [{ authState: { latest: { status: REJECTED, error: offline } } }],
    SHOW_AUTH_ERROR,
    offline,
  ],
  ["signed out", [auth({ kind: UNAUTHORIZED, reason: NO_LOCAL_RECORD })], WELCOME],
  ["code missing", [auth(halfSignedIn)], ASK_OTP],
  ["code missing for too long", [auth(halfSignedIn), staleStep], TOKEN_EXPIRED_ERROR],
  ["new user", [preAuth({ isNew: true }), staleStep], CONGRATULATE],
  ["PIN missing for too long", [preAuth({}), staleStep], TOKEN_EXPIRED_ERROR],
  ["PIN missing", [preAuth({})], ASK_PIN],
  ["no PIN yet", [preAuth({ hasPin: false })], ASK_NEW_PIN],

  ["first connection", [closed, retry(undefined, true)], SHOW_PENDING_CONNECTION],
  ["another try of the user", [closed, retry(RETRY_STRATEGY_GAVE_UP, true)], SHOW_PENDING_CONNECTION],
  ["reconnecting", [closed, stale, retry(RETRY_STRATEGY_SUCCEEDED, true)], undefined],
  ["lost with a stale token", [closed, stale], ASK_PIN],
  ["open with a stale token, never authorised", [stale, account(undefined)], ASK_PIN],
  ["open with a stale token, authorised earlier", [stale, accountOn("1")], ASK_PIN],
  ["open with a stale token, authorised in time", [stale], undefined],
  ["lost a moment ago", [closed], undefined],
  ["about to connect", [closed, retry()], SHOW_PENDING_CONNECTION],
  [
    "no network",
    [socket(ConnectionStatus.Closed, offline), retry(RETRY_STRATEGY_GAVE_UP)],
    SHOW_CONNECTION_ERROR,
    offline,
  ],
  ["given up by the user", [closed, retry(RETRY_STRATEGY_CANCELED)], SHOW_CONNECTION_ERROR, unexplained],

  ["connected a moment ago", [account(undefined)], SHOW_PENDING_AUTH],
  ["first authorisation", [account({ status: PENDING })], SHOW_PENDING_AUTH],
  ["authorising again", [account({ status: PENDING }, { account: record("1") })], undefined],
  [
    "lost again while authorising again",
    [closed, account({ status: PENDING }, { account: record("1"), failure: offline })],
    undefined,
  ],
  ["lost before the first authorisation", [closed, account(undefined)], SHOW_PENDING_CONNECTION],
  [
    "kept waiting by the server since the start",
    [account({ status: PENDING }, { failure: offline })],
    SHOW_ACCOUNT_ERROR,
    offline,
  ],
  ["token refused", [account({ status: REJECTED, error: expired })], ASK_PIN],
  ["account refused", [account({ status: REJECTED, error: offline })], SHOW_ACCOUNT_ERROR, offline],
])("%s", (_situation, changes, kind, error) => {
  const { route } = new AuthNavigationHelperImpl(Object.assign({}, atWork, ...changes));
  expect([route?.kind, route?.params?.error]).toEqual([kind, error]);
});
