/*
 * Puts the sandbox's control functions behind HTTP paths under `/dev/v1/`. Functions that change
 * something are POST paths, whose JSON body has to match a schema before the control function gets
 * it. Functions that only read are GET paths with query parameters. Both kinds are listed in a
 * table whose keys become the last part of the path, and a check of the request's origin runs
 * before them.
 */
import {
  type Advert,
  type BlockchainNetwork,
  type CryptoCurrency,
  type NewsItem,
  RestErrorCode,
  type ServerEvent,
} from "api";
import type { HonoRequest } from "hono";
import * as v from "valibot";
import type { AccountPatch, SandboxControl } from "../control";
import { RestError } from "../domain/ApiError";
import { amount, nonEmptyText } from "../methods/schemas";
import { BOT_STATES, type NumericSettings } from "../state";
import type { RestApp } from "./RestApp";
import { readBody } from "./readBody";
import { isLocalOrigin } from "./trustedOrigins";

/**
 * Checks only that the value is an object, and arrays pass as well. The type `T` is a promise of
 * the caller: the fields inside aren't compared with it.
 */
const record = <T>() => v.custom<T>((value) => typeof value === "object" && value !== null);
/**
 * Named like the field, so that the schemas below can write just `account`.
 */
const account = nonEmptyText;

/**
 * Each field may be left out, also within `settings`. Null is accepted only for the Telegram
 * fields and the PIN. `tfa` takes nothing but false, so a patch can't switch 2FA on.
 */
const accountPatch: v.GenericSchema<unknown, AccountPatch> = v.partial(
  v.object({
    user_id: nonEmptyText,
    name: v.string(),
    email: v.string(),
    base_fiat: nonEmptyText,
    base_crypto: nonEmptyText,
    telegram_uid: v.nullable(v.string()),
    telegram_username: v.nullable(v.string()),
    referrals_count: v.number(),
    tags: v.array(v.string()),
    settings: v.partial(
      v.object({ verification_required: v.boolean(), is_verified: v.boolean(), is_suspended: v.boolean() }),
    ),
    banned: v.boolean(),
    pin: v.nullable(v.string()),
    tfa: v.literal(false),
  }),
);
const accountBody = v.object({ account, patch: v.optional(accountPatch) });
const accountQuery = v.object({ account });
/**
 * `amount` is the same schema that the wallet methods use for their amounts, so both accept the
 * same notation.
 */
const depositBody = v.object({
  wallet_id: v.string(),
  amount,
  type: v.optional(v.picklist(["incoming", "refund", "referral_incoming", "promo_incoming"])),
});
const withdrawalBody = v.object({
  transaction_id: v.string(),
  status: v.picklist(["pending", "completed", "error", "rejected"]),
});
const reviewBody = v.object({ account, status: v.picklist(["verified", "failed"]) });
const eventBody = v.object({ account, event: record<ServerEvent>() });
/**
 * All parts are optional, so a test can send just the one it wants to change. A rate is either
 * null or above 0; zero and negative rates are refused. Adverts, networks, currencies, news and
 * numbers are only checked for being objects.
 */
const configBody = v.partial(
  v.object({
    adverts: v.array(record<Advert>()),
    networks: v.array(record<BlockchainNetwork>()),
    currencies: v.array(record<CryptoCurrency>()),
    news: v.array(record<NewsItem>()),
    rates: v.record(v.string(), v.nullable(v.pipe(v.number(), v.gtValue(0)))),
    fees: v.array(v.object({ currency: v.string(), network: v.string(), fees: v.array(amount) })),
    exchange: v.boolean(),
    maintenance: v.boolean(),
    numbers: record<Partial<NumericSettings>>(),
  }),
);
/**
 * The schema doesn't tie the other fields to `kind`: an "error" without `error` passes here. If
 * `error` is present, it needs a code, which may be a number or a text.
 */
const faultBody = v.object({
  target: nonEmptyText,
  kind: v.picklist(["error", "silence", "delay", "answer"]),
  error: v.optional(
    v.object({
      code: v.union([v.number(), v.string()]),
      message: v.optional(v.string()),
      data: v.optional(v.record(v.string(), v.unknown())),
    }),
  ),
  answer: v.optional(v.unknown()),
  ms: v.optional(v.number()),
  times: v.optional(v.number()),
});
/**
 * Without an account, the body is still valid, but it has to be an object.
 */
const disconnectBody = v.object({ account: v.optional(account) });
/**
 * Any number passes, also a negative one.
 */
const clockBody = v.object({ offset_ms: v.number() });
const telegramBody = v.object({ account, bot: v.optional(v.picklist(BOT_STATES)) });
const biometricsBody = v.object({
  account,
  device_id: v.string(),
  public_key: v.string(),
  uses: v.array(v.picklist(["sign_in", "2fa"])),
});

/** Makes the control functions, except for `hold`, available to tests and tools outside this process. */
export function addControlEndpoints(app: RestApp, control: SandboxControl): void {
  // Each key is a path name, so `limit_due` becomes `POST /dev/v1/limit_due`. `readBody` comes
  // first in each entry that takes input, so a body that it refuses never reaches the control
  // function. `reset` doesn't read a body at all.
  const posts: Record<string, (request: HonoRequest) => Promise<unknown>> = {
    reset: async () => control.reset(),
    account: async (request) => control.account(await readBody(request, accountBody)),
    deposit: async (request) => control.deposit(await readBody(request, depositBody)),
    withdrawal: async (request) => control.withdrawal(await readBody(request, withdrawalBody)),
    limit_due: async (request) => control.limitDue(await readBody(request, accountQuery)),
    review: async (request) => control.review(await readBody(request, reviewBody)),
    event: async (request) => control.event(await readBody(request, eventBody)),
    config: async (request) => control.config(await readBody(request, configBody)),
    fault: async (request) => control.fault(await readBody(request, faultBody)),
    disconnect: async (request) => control.disconnect(await readBody(request, disconnectBody)),
    clock: async (request) => control.clock(await readBody(request, clockBody)),
    telegram: async (request) => control.telegram(await readBody(request, telegramBody)),
    biometrics: async (request) => control.biometrics(await readBody(request, biometricsBody)),
  };
  // These get a `query` function instead of the request. It throws if a parameter is missing, so
  // the control functions can count on a text that isn't empty.
  const reads: Record<string, (query: (name: string) => string) => unknown> = {
    wallets: (query) => control.wallets({ account: query("account") }),
    code: (query) => control.code({ account: query("account") }),
    tokens: (query) => control.tokens({ account: query("account"), device_id: query("device_id") }),
    calls: () => control.calls(),
    pushes: () => control.pushes(),
  };

  // Don't let other web sites use these paths through the user's browser. Browsers send no origin header when a page
  // reads from its own host. Check the host in that case, because a malicious site can make its domain name point to
  // this computer.
  app.use("/dev/*", async (c, next) => {
    // Without an origin header, the origin comes from the request's own URL, which contains the
    // host that the browser asked for.
    const origin = c.req.header("origin") ?? new URL(c.req.url).origin;
    if (!isLocalOrigin(origin, c.req.url)) {
      throw new RestError("forbidden", `Pages of ${origin} can't use the controls`);
    }
    // Hono runs handlers in the order of their registration, so this check has to stay above the
    // two loops that add the paths.
    await next();
  });
  for (const [name, run] of Object.entries(posts)) {
    // A control function without a result is answered with `{}`, so clients can parse each
    // successful answer as JSON.
    app.post(`/dev/v1/${name}`, async (c) => c.json((await run(c.req)) ?? {}));
  }
  for (const [name, run] of Object.entries(reads)) {
    app.get(`/dev/v1/${name}`, async (c) => {
      const query = (key: string) => {
        const value = c.req.query(key);
        // An empty value, as in `?account=`, counts as missing too.
        if (!value) {
          throw new RestError(RestErrorCode.InvalidParams, `The query parameter ${key} is missing`);
        }
        return value;
      };
      return c.json((await run(query)) ?? {});
    });
  }
}
