/*
 * Tests how tokens are parsed and cached, how their expiry and the sign-in state are reported, and
 * how the device id is created and stored. Timers are fake and start at time 0, and small
 * in-memory objects replace the sign-in client and the secure store. Where state changes over
 * time, a MobX `autorun` records what it sees, and the whole list is compared at the end, so a
 * missing step fails too.
 */
import { autorun, observable, runInAction } from "mobx";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { BusImpl, type Either, ErrorRepositoryImpl, error, RouterImpl, success } from "../basics";
import { TimeImpl, TimeStateImpl } from "../time";
import {
  AuthStateService,
  BaseFreshTokenStateImpl,
  CachingJwtImpl,
  DeviceIdentificationImpl,
  DeviceIdentificationStateImpl,
  JwtImpl,
} from ".";

beforeEach(() => {
  vi.useFakeTimers({ now: 0 });
});
afterEach(() => {
  vi.useRealTimers();
});

/**
 * Only the middle part carries data. The header and the signature are just `x`, which works
 * because `JwtImpl` reads neither.
 */
function createToken(payload: unknown): string {
  return `x.${Buffer.from(JSON.stringify(payload)).toString("base64url")}.x`;
}

it("parses JSON Web Tokens, and returns an error for any other text", () => {
  const jwt = new JwtImpl({ errorRepository: new ErrorRepositoryImpl() });
  expect(jwt.parse(createToken({ sub: "Zoë", exp: 5 }))).toEqual(
    success({ payload: { sub: "Zoë", exp: 5 } }),
  );
  // The last token has valid Base64 and JSON, but its payload is a string, so it's `isRecord` that
  // rejects it and not the decoder.
  for (const token of ["", "no token", "a.%.c", createToken("text")]) {
    expect(jwt.parse(token)).toMatchObject({ left: { kind: "UNKNOWN_ERROR", raw: expect.any(Error) } });
  }
});

it("caches the contents of the 10 most recently used tokens", () => {
  const parse = vi.fn((token: string) => success({ payload: { token } }));
  const jwt = new CachingJwtImpl({ parse });
  jwt.parse("kept");
  // Using `kept` after each new token keeps it at the end of the map. When `other 9` arrives as
  // the 11th entry, the oldest one is therefore `other 0`, which is dropped. That makes 1 + 10
  // calls so far, and a twelfth when `other 0` is parsed again.
  for (let count = 0; count < 10; count += 1) {
    jwt.parse(`other ${count}`);
    jwt.parse("kept");
  }
  expect(parse).toHaveBeenCalledTimes(11);
  jwt.parse("other 0");
  expect(parse).toHaveBeenCalledTimes(12);
});

it("reports that a token has expired, even if the device was asleep at that time", () => {
  const token = observable.box<string | undefined>(undefined);
  class TokenState extends BaseFreshTokenStateImpl {
    protected getToken(): string | undefined {
      return token.get();
    }
  }
  const state = new TokenState(
    {
      jwtHelper: {
        isExpired: (text, now) =>
          text === "unreadable" ? error({ kind: "UNKNOWN_ERROR" }) : success(now > Number(text)),
      },
      time: new TimeImpl(),
      timeState: new TimeStateImpl(),
    },
    1000,
  );
  const seen: string[] = [];
  const stop = autorun(() => seen.push(`${state.token} ${state.isFresh} ${state.isStale}`));
  runInAction(() => token.set("2500"));
  vi.advanceTimersByTime(3000);
  // The phone was asleep: the clock has moved on, but no timer has fired.
  runInAction(() => token.set("9000"));
  // This moves the clock without firing timers, so the `autorun` doesn't run. The getters still
  // have to notice the new time when they are read, and `9000 false true` is missing from the list
  // below.
  vi.setSystemTime(9001);
  expect([state.isFresh, state.isStale]).toEqual([false, true]);
  runInAction(() => token.set("unreadable"));
  stop();
  // Drop repeated entries, because it doesn't matter how often the `autorun` runs between two
  // changes.
  expect(seen.filter((text, index) => text !== seen[index - 1])).toEqual([
    "undefined false false",
    "2500 true false",
    "2500 false true",
    "9000 true false",
    "unreadable false false",
  ]);
  expect(vi.getTimerCount()).toBe(0);
});

it("reports whether the latest sign-in request is pending, has succeeded or has failed", () => {
  const AUTHORIZED = Symbol("AUTHORIZED");
  const authClient = {
    requests: new RouterImpl<Record<symbol, unknown[]>>(),
    responses: new RouterImpl<Record<symbol, [{ id: number }]>>(),
    errors: new BusImpl<[{ kind: "BUSY_ERROR" }]>(),
  };
  const state = new AuthStateService<{ id: number }>({ authClient });
  const dispose = state.subscribe();
  const seen: unknown[] = [];
  const stop = autorun(() => seen.push(state.latest));
  authClient.requests.send(AUTHORIZED, "pin");
  authClient.responses.send(AUTHORIZED, { id: 1 });
  authClient.errors.send({ kind: "BUSY_ERROR" });
  dispose();
  authClient.requests.send(AUTHORIZED);
  stop();
  expect(seen.map((record) => (record ? Object.values(record) : record))).toEqual([
    undefined,
    [expect.any(Symbol)],
    [expect.any(Symbol), { id: 1 }],
    [expect.any(Symbol), { kind: "BUSY_ERROR" }],
  ]);
});

it("creates a device id that stays the same after a restart", async () => {
  const values = new Map<string, unknown>();
  let failure: Either<never> | undefined = error({ kind: "KEY_VALUE_STORE_SET_ERROR" });
  const root = {
    jsonSecureKeyValueStore: {
      get: async (key: string) => success(values.get(key)),
      set: async (key: string, value: unknown) => {
        if (failure) {
          return failure;
        }
        values.set(key, value);
        return success();
      },
    },
  };
  const identification = new DeviceIdentificationImpl(root);
  const state = new DeviceIdentificationStateImpl({ deviceIdentification: identification });
  expect(await state.getDeviceId()).toEqual(failure);
  expect(state.deviceId).toBeUndefined();

  failure = undefined;
  // Start both calls before either has stored an id. Equal answers show that they don't each
  // create one.
  const [first, second] = await Promise.all([identification.getDeviceId(), state.getDeviceId()]);
  expect(first).toEqual(success(expect.stringMatching(/^[\da-f]{32}$/)));
  expect([second, success(values.get("device"))]).toEqual([first, first]);
  expect(await new DeviceIdentificationImpl(root).getDeviceId()).toEqual(first);
  // Reading fails, but `set` still writes to `values`. The expected value is read after the await,
  // so it's the new id that has replaced the unreadable one.
  const damaged = {
    ...root.jsonSecureKeyValueStore,
    get: async () => error({ kind: "UNKNOWN_ERROR" as const, raw: new SyntaxError() }),
  };
  expect(await new DeviceIdentificationImpl({ jsonSecureKeyValueStore: damaged }).getDeviceId()).toEqual(
    success(values.get("device")),
  );

  await state.spoofDeviceId("other");
  expect([state.deviceId, await state.getDeviceId()]).toEqual(["other", success("other")]);
});
