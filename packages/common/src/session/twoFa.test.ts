/*
 * Tests two-factor settings, one-time codes, Telegram linking and signature checks without a
 * server. One mock, `call`, answers the JSON-RPC requests: it returns `settings` by default, and a
 * test queues a different answer with a `Once` method just before the step that should receive it.
 * Queued answers are used in the order in which requests start, not in which they finish, so
 * moving a step can hand an answer to the wrong request. The REST request goes to a stubbed
 * `fetch` instead.
 */
import { ed25519 } from "@noble/curves/ed25519.js";
import { type Account, CommonErrorCode, TwoFaProviderKind, type TwoFaSettings } from "api";
import { autorun, observable, runInAction } from "mobx";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import {
  type Either,
  ErrorRepositoryImpl,
  error,
  GENERAL_JSON_RPC_ERROR,
  JsonImpl,
  NETWORK_ERROR,
  success,
} from "../basics";
import { ConnectionStatus, HttpFactory, type JsonRpcCaller } from "../connection";
import {
  CryptoImpl,
  LinkToTelegramImpl,
  OtpImpl,
  SHA1,
  TOTP,
  TWO_FA_SECRET,
  TwoFaHelperImpl,
  TwoFaSettingsStateImpl,
} from ".";

const refused = error({ kind: "TIMEOUT_ERROR" } as const);
const call = vi.fn<(method: string, params: unknown) => Promise<Either<unknown>>>();
const tovrinWalletJsonRpcClient = { call } as unknown as JsonRpcCaller;

/**
 * `actions` and `required_actions` disagree: `exchange` is off but required, and `set_limit` is on
 * but not required. This shows that `TwoFaHelperImpl` goes by `required_actions`. The first
 * channel, `common`, becomes the current provider after a load.
 */
const settings: TwoFaSettings = {
  channels: ["common", "telegram"],
  available_channels: ["common"],
  actions: [
    { type: "exchange", enabled: false },
    { type: "login", enabled: false },
    { type: "set_limit", enabled: true },
  ],
  required_actions: ["exchange", "delete_account"],
};

beforeEach(() => {
  // Resetting also discards answers that a test has queued but not used, which would otherwise
  // reach the next test.
  call.mockReset();
  call.mockResolvedValue(success(settings));
});

describe("two-factor settings", () => {
  // With `deep: false`, MobX notices when `account` is replaced, but not a change inside it.
  // `signIn` therefore assigns a whole new account.
  const accountStore = observable<{ account?: Account }>({ account: undefined }, undefined, { deep: false });
  const connectionState = { latestStatus: ConnectionStatus.Open };
  const secureValues = new Map<string, unknown>();
  let state: TwoFaSettingsStateImpl;

  function signIn(id: string, channels: object, tfa = true): void {
    runInAction(() => {
      accountStore.account = { id, tfa, totp_settings: { channels } } as Account;
    });
  }

  beforeEach(() => {
    signIn("1", { akm: {}, telegram: {} });
    connectionState.latestStatus = ConnectionStatus.Open;
    state = new TwoFaSettingsStateImpl({
      accountStore,
      connectionState,
      jsonSecureKeyValueStore: {
        get: async (key) => success(secureValues.get(key)),
        set: async () => success(),
        // Deletes the entry as soon as it's called. The test of the setup key relies on this,
        // because `refresh` doesn't wait for the deletion.
        delete: async (key) => {
          secureValues.delete(key);
          return success();
        },
      },
      time: { now: () => 0 },
      tovrinWalletJsonRpcClient,
    });
  });

  it("takes the providers from the account until the two-factor settings have been loaded", async () => {
    expect(state.channels).toEqual(["akm", "telegram"]);
    expect(state.getAvailableProviders()).toEqual(["common", "telegram", "akm"]);
    await state.refresh();
    expect(state.channels).toEqual(["common", "telegram"]);
    expect(state.getAvailableProviders()).toEqual(["common"]);
    state.switchAction({ type: "exchange" });

    // The loaded settings and the toggled `exchange` belong to account 1, so account 2 sees
    // neither: its channels come from the account itself, and it has no actions. After the reload
    // both have the same actions, and `isEdited` would be true if the toggle had carried over.
    signIn("2", { akm: {} });
    expect(state.channels).toEqual(["akm"]);
    expect(state.actions).toEqual([]);
    await state.refresh();
    expect(state.isEdited).toBe(false);

    runInAction(() => {
      accountStore.account = undefined;
    });
    expect(state.channels).toEqual([]);
  });

  it("reports Telegram as the additional provider, unless it is already the current one", async () => {
    const seen: unknown[] = [];
    const stop = autorun(() => seen.push(state.additionalTwoFaProvider));
    state.setCurrentTwoFaProvider("telegram");
    state.setCurrentTwoFaProvider("akm");
    state.setAdditionalTwoFaProvider(undefined);
    await state.refresh();
    stop();
    // The first entry comes from the account's own channels, as nothing is loaded yet. Each of the
    // four steps then adds one: Telegram becomes current, `akm` replaces it, the additional
    // provider is hidden, and the reload makes `common` current and shows Telegram again. `_apply`
    // is an action, so its several assignments add a single entry.
    expect(seen).toEqual(["telegram", undefined, "telegram", undefined, "telegram"]);
  });

  it("deletes the stored setup key once two-factor authentication is on", async () => {
    secureValues.set(TWO_FA_SECRET, "ABC");
    signIn("1", {}, false);
    await state.refresh();
    expect(secureValues.get(TWO_FA_SECRET)).toBe("ABC");
    signIn("1", {});
    await state.refresh();
    expect(secureValues.get(TWO_FA_SECRET)).toBeUndefined();
  });

  it("guesses the provider from stored data until the account is loaded", async () => {
    state.setCurrentTwoFaProvider("common");
    expect(await state.getOptimisticTwoFaProvider()).toBe("common");
    runInAction(() => {
      accountStore.account = undefined;
    });
    expect(await state.getOptimisticTwoFaProvider()).toBeUndefined();
    secureValues.set("hasRemoteChannel", true);
    expect(await state.getOptimisticTwoFaProvider()).toBe("telegram");
  });

  it("keeps unsaved changes until the user saves them, even if the settings are reloaded", async () => {
    await state.refresh();
    // Both methods are called without `state`, which works because they are declared as
    // `actionBound`.
    const { switchAction, reset } = state;
    switchAction({ type: "exchange" });
    switchAction({ type: "login" });
    switchAction({ type: "login" });
    switchAction({ type: "set_limit" });
    await state.refresh();
    // `login` was toggled twice, so its unsaved value equals the server's again and it's in
    // neither list.
    expect([state.getIncluded(), state.getExcluded()]).toEqual([["exchange"], ["set_limit"]]);

    call.mockResolvedValueOnce(refused);
    expect(await state.update("123456", ["set_limit"], ["exchange"])).toEqual(refused);
    expect(state.isEdited).toBe(true);

    let answerLate = (_answer: Either<unknown>) => {};
    call.mockReturnValueOnce(
      new Promise((resolve) => {
        answerLate = resolve;
      }),
    );
    // `refresh` sends its request before it first waits, so it takes the queued promise, and
    // `update` gets the default answer. When the load is answered, the save has already made it
    // outdated: applying it would bring back `false, false, true` instead of the expected `true,
    // false, false`.
    const late = state.refresh();
    expect(await state.update("123456", ["set_limit"], ["exchange"])).toEqual(success());
    answerLate(success(settings));
    await late;
    expect(call).toHaveBeenLastCalledWith("accounts.totp.settings.set", {
      code_2fa: "123456",
      utc_2fa: "1970-01-01T00:00:00.000Z",
      excluded: ["set_limit"],
      included: ["exchange"],
    });
    expect(state.isEdited).toBe(false);
    expect(state.actions.map(({ enabled }) => enabled)).toEqual([true, false, false]);

    switchAction({ type: "exchange" });
    reset();
    expect(state.isEdited).toBe(false);
  });

  it("applies loaded settings immediately, even if another load is still in progress", async () => {
    const first = state.refresh();
    // The first load has already taken its answer, so it's the second that never finishes. If only
    // the latest load were accepted, the channels would still be `akm` and `telegram` from the
    // account.
    call.mockReturnValueOnce(new Promise(() => {}));
    void state.refresh();
    await first;
    expect(state.channels).toEqual(["common", "telegram"]);
  });

  it("keeps its settings if the server can't be reached", async () => {
    await state.refresh();
    call.mockResolvedValueOnce(refused);
    await state.refresh();
    connectionState.latestStatus = ConnectionStatus.Connecting;
    await state.refresh();
    // These are the first load and the refused one. The third sends no request, because the
    // connection isn't open.
    expect(call).toHaveBeenCalledTimes(2);
    expect(state.actions).toEqual(settings.actions);
  });
});

it("asks the server which operations need a second factor", async () => {
  const helper = new TwoFaHelperImpl({ tovrinWalletJsonRpcClient });
  expect(await helper.isTwoFaRequiredForExchange()).toEqual(success(true));
  expect(await helper.isTwoFaRequiredForIpSettings()).toEqual(success(false));
  expect(await helper.isTwoFaRequiredForLimits()).toEqual(success(false));
  expect(await helper.isTwoFaRequiredForAccountDeletion()).toEqual(success(true));
  call.mockResolvedValueOnce(refused);
  expect(await helper.isTwoFaRequiredForLimits()).toEqual(refused);
});

describe("one-time codes", () => {
  const errorRepository = new ErrorRepositoryImpl();
  // `otp` keeps this same object, so a test can start a sign-in by assigning `latest` later.
  const authState: { latest?: { result?: { credentials?: { multiFactorToken?: string } } } } = {};
  const otp = new OtpImpl({
    authState,
    configuration: { values: { tovrinWalletRestApiUrl: "http://server/" } },
    deviceIdentification: { getDeviceId: async () => success("device") },
    errorRepository,
    http: new HttpFactory({ errorRepository }).create(),
    json: new JsonImpl({ errorRepository }),
    sessionContextProvider: { getContext: () => ({ platform: "ANDROID" }) },
    tovrinWalletJsonRpcClient,
  });

  afterEach(() => {
    vi.unstubAllGlobals();
    vi.restoreAllMocks();
  });

  it("requests a code through Telegram, and reports how long the user has to wait for the next code", async () => {
    // Only the code `unknown_error` counts as undelivered, so a throttled message still succeeds
    // and its interval is used.
    call.mockResolvedValueOnce(
      success({ messages: [{ channel: "telegram", error: { code: "throttled" } }], interval: 42 }),
    );
    expect(await otp.requestOptToTelegram()).toEqual(success());
    // `toStrictEqual` also rejects a `secret` key whose value is `undefined`, which `toEqual`
    // would let pass.
    expect(call.mock.lastCall?.[1]).toStrictEqual({ check_throttle: true });
    expect(otp.telegramOtpInterval).toBe(42);

    call.mockResolvedValueOnce(
      success({ messages: [{ channel: "telegram", error: { code: "unknown_error" } }], interval: 60 }),
    );
    expect(await otp.requestOptToTelegram("SECRET")).toMatchObject({ success: false });
    expect(call.mock.lastCall?.[1]).toStrictEqual({ secret: "SECRET", check_throttle: true });
    // Still 42 and not 60, because a failed request leaves the interval alone.
    expect(otp.telegramOtpInterval).toBe(42);
  });

  it("requests a code through Telegram during the sign-in", async () => {
    // Create a new response for each request, because a body can be read only once.
    const fetch = vi.fn(async () => new Response('{"interval":30}'));
    vi.stubGlobal("fetch", fetch);
    expect(await otp.requestOptToTelegramViaRest()).toMatchObject({ success: false });
    expect(fetch).not.toHaveBeenCalled();
    authState.latest = { result: { credentials: { multiFactorToken: "token" } } };
    expect(await otp.requestOptToTelegramViaRest()).toEqual(success());
    // The body is compared as text, so the order of its keys matters: the session context comes
    // first.
    expect(fetch).toHaveBeenCalledWith(
      "http://server/api/v1/auth/send_code",
      expect.objectContaining({
        body: '{"platform":"ANDROID","device_id":"device","multi_factor_token":"token"}',
      }),
    );
    expect(otp.telegramOtpInterval).toBe(30);

    fetch.mockResolvedValueOnce(new Response("null"));
    expect(await otp.requestOptToTelegramViaRest()).toEqual(success());
    expect(otp.telegramOtpInterval).toBe(0);
  });

  it("creates secret keys and setup links for authenticator apps", async () => {
    // 20 random bytes are 160 bits. At 5 bits a character, that gives 32 characters without
    // padding.
    expect(await otp.generateSecret()).toEqual(success(expect.stringMatching(/^[A-Z2-7]{32}$/)));
    expect(
      otp.formAuthenticatorLink(TOTP, {
        accountName: "ann+1@mail.example",
        issuer: "Tovrin Wallet",
        algorithm: SHA1,
        secret: "ABC",
        digits: 6,
      }),
    ).toBe(
      "otpauth://totp/Tovrin%20Wallet:ann%2B1%40mail.example?secret=ABC&issuer=Tovrin%20Wallet&algorithm=SHA1&digits=6",
    );
  });
});

it("accepts a signature only if it matches the message and the key", () => {
  const crypto = new CryptoImpl({});
  const { secretKey, publicKey } = ed25519.keygen();
  const message = new Uint8Array([1, 2, 3]);
  const signature = ed25519.sign(message, secretKey);
  expect(crypto.verifyEd25519(signature, message, publicKey)).toBe(true);
  expect(crypto.verifyEd25519(signature, new Uint8Array([1, 2]), publicKey)).toBe(false);
  // A signature that is one byte short and, below, an empty key must both give `false` and not
  // throw.
  expect(crypto.verifyEd25519(signature.slice(1), message, publicKey)).toBe(false);
  expect(crypto.verifyEd25519(signature, message, new Uint8Array())).toBe(false);
});

const refuse = (code: CommonErrorCode) => error({ kind: GENERAL_JSON_RPC_ERROR, body: { code } });
// The optional last column is `tfa`, which is off by default. The last two rows have the same
// error code and the same channels, so `tfa` alone decides between `taken` and `receivesCodes`.
it.each([
  ["a Telegram account has been linked", success({}), [], "linkToTelegram.messages.success", "success"],
  [
    "linking a Telegram account fails",
    refuse(CommonErrorCode.InternalError),
    [],
    "linkToTelegram.messages.error",
    "danger",
  ],
  [
    "the server's answer to linking a Telegram account gets lost",
    error({ kind: NETWORK_ERROR, unansweredCall: "sent" as const }),
    [],
    "errors.unansweredChange",
    "danger",
  ],
  [
    "another user has this Telegram account",
    refuse(CommonErrorCode.InvalidParams),
    [TwoFaProviderKind.Telegram],
    "linkToTelegram.messages.taken",
    "danger",
  ],
  [
    "the current Telegram account can't be replaced, because it receives one-time codes",
    refuse(CommonErrorCode.InvalidParams),
    [TwoFaProviderKind.Telegram],
    "linkToTelegram.messages.receivesCodes",
    "danger",
    true,
  ],
])("shows a message if %s", async (_, answer, channels, title, variant, tfa = false) => {
  const showMessage = vi.fn();
  const update = vi.fn();
  call.mockResolvedValueOnce(answer);
  await new LinkToTelegramImpl({
    accountStore: { account: { tfa }, update },
    flashMessage: { showMessage },
    tovrinWalletJsonRpcClient,
    twoFaSettingsState: { channels },
  }).linkToTelegram('{"id":1}');
  expect(call).toHaveBeenLastCalledWith("accounts.telegram.link", { auth_result: '{"id":1}' });
  expect(showMessage).toHaveBeenCalledWith({ title, variant });
  expect(update).toHaveBeenCalledTimes(answer.success ? 1 : 0);
});
