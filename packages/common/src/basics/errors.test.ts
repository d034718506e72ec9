/*
 * Follows errors through the package: results become exceptions and back, the parser turns error
 * objects into texts for the user, and the converter and the log service prepare data for logs and
 * crash reports. The parser and the log service get small fakes for the translations and the
 * Sentry client, so the expected values show exactly what passes through them.
 */
import { describe, expect, it, vi } from "vitest";
import {
  COMMON_ERROR_TO_LOCALE,
  createErrorClass,
  type ErrorObject,
  ErrorParserImpl,
  ErrorRepositoryImpl,
  ErrorToJsonConverterImpl,
  error,
  JsonImpl,
  reportUnexpectedError,
  SentryLogService,
  success,
  unwrap,
  wrap,
} from ".";

it("converts a failed result to an exception and back without changing its error object", async () => {
  const left: ErrorObject = { kind: "BUSY_ERROR" };
  expect(await unwrap(wrap(async () => 7))).toBe(7);
  expect(unwrap(success())).toBeUndefined();
  // `toBe` checks that the very same object is thrown, not a copy of it.
  await expect(unwrap(Promise.resolve(error(left)))).rejects.toBe(left);
  // `wrap` recognizes the thrown object by its `kind` and returns it as it is. The plain `Error`
  // below has no such `kind`, so it ends up in `raw` of an `UNKNOWN_ERROR`.
  expect(await wrap(() => unwrap(error(left)))).toEqual(error(left));
  const thrown = new Error("broken");
  expect(await wrap(() => Promise.reject(thrown))).toEqual(
    error({ kind: "UNKNOWN_ERROR", raw: thrown, description: "broken" }),
  );
});

it("creates error classes with a default message and a base class", () => {
  const AbortError = createErrorClass("AbortError", { message: "Operation aborted" });
  const TimeoutError = createErrorClass("TimeoutError", { message: "Too late", base: AbortError });
  const cause = { kind: "x" };
  // Passing `undefined` selects the default message, so a cause can be given without repeating the
  // text.
  const timeout = new TimeoutError(undefined, { cause });
  expect([timeout.name, timeout.message, timeout.cause]).toEqual(["TimeoutError", "Too late", cause]);
  expect(timeout).toBeInstanceOf(AbortError);
  expect(new AbortError("Stopped")).not.toBeInstanceOf(TimeoutError);
  expect(String(new AbortError("Stopped"))).toBe("AbortError: Stopped");
});

describe("ErrorParser", () => {
  // Both fakes return the translation key in angle brackets, so the expected texts name the key
  // that was chosen.
  const parser = new ErrorParserImpl(
    { localization: { getTranslation: (key) => `<${key}>` } },
    {
      translate: ({ code, data }) => {
        // Lets a test case simulate a translation that fails while it is being filled in.
        if (data?.broken) {
          throw new Error("broken template");
        }
        // A code without an entry in the table gives `undefined`, which stands for "no
        // translation".
        const key = COMMON_ERROR_TO_LOCALE[code];
        return key && `<${key}>`;
      },
    },
  );
  const fallbackText = "<authErrorScreen.title>";
  const rest = { kind: "GENERAL_REST_CLIENT_ERROR", statusCode: 400 } as const;
  const jsonRpc = { kind: "GENERAL_JSON_RPC_ERROR" } as const;

  // Each case holds the error, its description by default, and its description with
  // `ignoreUnknownProperties`. Without a translation, as for 7003, the default is the general
  // fallback text without details, while the option gives an empty summary and keeps the server's
  // message in `details`. A translation that throws, as for 3002, counts as missing. The code in
  // the body takes precedence over the HTTP status, which is used only in the last case, where
  // there is no body.
  it.each<[ErrorObject, object, object]>([
    [
      { ...jsonRpc, body: { code: 2009, message: "m" } },
      { summary: "<errors.twoFAIncorrect>", code: 2009 },
      { summary: "<errors.twoFAIncorrect>", code: 2009, details: "m" },
    ],
    [
      { ...jsonRpc, body: { code: 7003, message: "m" } },
      { summary: fallbackText, code: 7003 },
      { summary: "", code: 7003, details: "m" },
    ],
    [
      { ...jsonRpc, body: { code: 3002, message: "m", data: { broken: true } } },
      { summary: fallbackText, code: 3002 },
      { summary: "", code: 3002, details: "m" },
    ],
    [
      { ...rest, body: { code: "2fa_mismatch", message: "m" } },
      { summary: "<errors.2faMismatch>", code: "2fa_mismatch" },
      { summary: "<errors.2faMismatch>", code: "2fa_mismatch", details: "m" },
    ],
    [
      { ...rest, statusCode: 502 },
      { summary: fallbackText, code: 502 },
      { summary: "", code: 502 },
    ],
  ])("returns what the app tells the user about the server error %j", (failure, full, serverOnly) => {
    expect(parser.describe(failure)).toEqual(full);
    expect(parser.describe(failure, { ignoreUnknownProperties: true })).toEqual(serverOnly);
  });

  // For unknown errors the description comes first, then the message of `raw`, then the fallback
  // text. A network error keeps its own summary and shows its description as details.
  it.each<[ErrorObject, object]>([
    [{ kind: "TIMEOUT_ERROR" }, { summary: "<errors.failedWithTimeout>" }],
    [
      { kind: "NETWORK_ERROR", description: "Chain validation failed" },
      { summary: "<Error.no.internet.title>", details: "Chain validation failed" },
    ],
    [{ kind: "UNKNOWN_ERROR", description: "said", raw: new Error("raw") }, { summary: "said" }],
    [{ kind: "UNKNOWN_ERROR", raw: new Error("raw") }, { summary: "raw" }],
    [{ kind: "UNKNOWN_ERROR", raw: null }, { summary: fallbackText }],
  ])("returns what the app tells the user about the error %j", (failure, description) => {
    expect(parser.describe(failure)).toEqual(description);
  });
});

it("converts an error to plain data, with up to five of its causes", () => {
  const converter = new ErrorToJsonConverterImpl();
  const loop = new Error("loop");
  loop.cause = loop;
  // The error names itself as its cause, so only the limit ends the conversion: the error and five
  // causes make six matches.
  expect(JSON.stringify(converter.convert(loop)).match(/loop/g)).toHaveLength(6);
  // The converter moves `raw` to `cause`, and a thrown value doesn't have to be an `Error`.
  expect(converter.convert({ kind: "UNKNOWN_ERROR", raw: "thrown text" })).toEqual({
    kind: "UNKNOWN_ERROR",
    cause: "thrown text",
  });
});

it("returns an error instead of throwing if a value can't be parsed or formatted as JSON", () => {
  const json = new JsonImpl({ errorRepository: new ErrorRepositoryImpl() });
  const loop: Record<string, unknown> = {};
  loop.self = loop;
  // `JSON.stringify` throws for the loop but merely returns `undefined` for `undefined`. Both have
  // to end as a failure with an `Error` in `raw`.
  for (const result of [json.parse("{"), json.stringify(undefined), json.stringify(loop)]) {
    expect(result).toMatchObject({ success: false, left: { kind: "UNKNOWN_ERROR", raw: expect.any(Error) } });
  }
  // `null` is valid JSON, so it must not be mistaken for a failed parse.
  expect(json.parse("null")).toEqual(success(null));
});

it("sends log messages and unexpected errors to Sentry, and masks the secrets in the log messages", () => {
  const consoleError = vi.spyOn(console, "error").mockImplementation(() => {});
  const client = { captureMessage: vi.fn(), captureException: vi.fn() };
  const log = new SentryLogService({}, client);
  // `utc_2fa` resembles the masked key but keeps its value, which shows that the mask doesn't
  // cover every key ending in "2fa".
  log.write('JSONRPC method[accounts.totp.set]: {"code_2fa":"123456","utc_2fa":"x"} timeout error');
  expect(client.captureMessage).toHaveBeenCalledWith(
    'JSONRPC method[accounts.totp.set]: {"code_2fa":"***","utc_2fa":"x"} timeout error',
  );
  const dispose = log.subscribe();
  reportUnexpectedError("while");
  dispose();
  reportUnexpectedError("after");
  expect(client.captureException.mock.calls).toEqual([["while"]]);
  // While subscribed, errors go to the client and not to the console. After `dispose()` it is the
  // other way round.
  expect(consoleError.mock.calls).toEqual([["after"]]);
  consoleError.mockRestore();
});
