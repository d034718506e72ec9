/*
 * Checks how server errors are recognized and put into words, and how waiting for an operation
 * ends when it is cancelled. The tables feed errors built by `rest` and `jsonRpc` to the code and
 * compare the results. The cancellation tests use promises that never settle, so that only the
 * signal can end the wait.
 */
import { CommonErrorCode, RestErrorCode } from "api";
import { COMMON_ERROR_TO_LOCALE, type ErrorObject } from "common";
import { describe, expect, it, vi } from "vitest";
import en from "../localization/texts/en.json";
import { createTestRoot } from "../testing";
import { AbortError, ErrorRecognizerStatic, IgnoranceError, ignorePromise, runDeviceOperation } from ".";

/**
 * The default status is 400, because most REST refusals are recognized only with it.
 */
const rest = (body: unknown, statusCode = 400): ErrorObject => ({
  kind: "GENERAL_REST_CLIENT_ERROR",
  statusCode,
  body,
});
const jsonRpc = (code: number, data?: object): ErrorObject => ({
  kind: "GENERAL_JSON_RPC_ERROR",
  body: { code, message: "", data },
});

describe("ErrorRecognizerStatic", () => {
  // `getPinError` returns details instead of a boolean, so it has a table of its own below.
  const { getPinError: _, ...recognizers } = ErrorRecognizerStatic;
  it.each<[ErrorObject, keyof typeof recognizers | undefined]>([
    [rest({ code: "token_invalid" }), "isTokenInvalidInRest"],
    [rest({ code: "token_expired" }), "isTokenExpiredInRest"],
    [rest({ code: "token_expired" }, 401), undefined],
    [rest({ code: "ip_in_black_list" }), "isUserIpInBlockedListRest"],
    [rest({ code: "ip_not_in_white_list" }), "isUserIpNotInAllowedListRest"],
    [rest({ code: "account_banned" }), "isUserBannedInRest"],
    [rest({ code: "2fa_mismatch" }, 403), "isCodeMismatchInRest"],
    [rest({ code: "pin_already_set" }), "isPinAlreadySet"],
    [rest({ code: "app_temporarily_unavailable" }, 503), "isMaintenance"],
    [rest("token_expired"), undefined],
    [rest(undefined), undefined],
    [jsonRpc(2002), "isTokenInvalidInJsonRpc"],
    [jsonRpc(2003), "isTokenExpiredInJsonRpc"],
    [jsonRpc(2005), "isUserBannedInJsonRpc"],
    [jsonRpc(2006), "isUserIpInBlockedList"],
    [jsonRpc(2007), "isUserIpNotInAllowedList"],
    [jsonRpc(10000), "isMaintenance"],
  ])("classifies the server's error %j as %s", (error, name) => {
    // Runs every recognizer on every error, so a row also fails if a second one matches. Rows with
    // `undefined` expect no match at all, as for a body that is plain text.
    const recognized = Object.entries(recognizers).flatMap(([key, is]) => (is(error) ? [key] : []));
    expect(recognized).toEqual(name ? [name] : []);
  });

  const time = "2025-01-15T12:05:00.000Z";
  // Only a wrong PIN carries the time of the next attempt. The time sent with code 2022 is
  // ignored, because that error has no such detail, and "soon" is dropped because it isn't a date.
  it.each([
    [rest({ code: "pin_not_set" }), { kind: "pin_not_set" }],
    [rest({ code: "pin_invalid" }), { kind: "pin_invalid" }],
    [
      rest({ code: "pin_invalid", data: { next_allowed_attempt: time } }),
      { kind: "pin_invalid", nextAllowedAttempt: time },
    ],
    [jsonRpc(2022, { next_allowed_attempt: time }), { kind: "pin_not_set" }],
    [jsonRpc(2024, { next_allowed_attempt: "soon" }), { kind: "pin_invalid" }],
    [jsonRpc(2003), undefined],
    [rest("pin_invalid"), undefined],
  ])("reads the details of a PIN error from %j: %j", (error, pinError) => {
    expect(ErrorRecognizerStatic.getPinError(error)).toEqual(pinError);
  });
});

describe("waiting for an operation that can be cancelled", () => {
  it("stops when the operation is cancelled, even if no reason is given", async () => {
    const never = new Promise<never>(() => {});
    const controller = new AbortController();
    const ignored = ignorePromise(never, controller.signal);
    controller.abort("left");
    // The reason is thrown exactly as it was given to `abort`, even though it's a plain string.
    await expect(ignored).rejects.toBe("left");

    // On phones, abort signals don't have a `reason`.
    const phone = new EventTarget() as AbortSignal;
    // The bare event target has no `reason`, so `ignorePromise` falls back to an `IgnoranceError`.
    // It also counts as an `AbortError`, which is its base class.
    const ignoredOnPhone = ignorePromise(never, phone);
    phone.dispatchEvent(new Event("abort"));
    await expect(ignoredOnPhone).rejects.toBeInstanceOf(IgnoranceError);
    await expect(ignoredOnPhone).rejects.toBeInstanceOf(AbortError);
  });

  it("removes its listener from the abort signal once the operation is done", async () => {
    const { signal } = new AbortController();
    // The signal may outlive the operation. Without the removal, it would keep one more listener
    // for each operation that has finished.
    const remove = vi.spyOn(signal, "removeEventListener");
    expect(await ignorePromise(Promise.resolve(1), signal)).toBe(1);
    expect(remove).toHaveBeenCalledOnce();
  });

  it("reports a cancellation if the caller has cancelled the operation, and otherwise the device's error", async () => {
    const { root } = await createTestRoot();
    const controller = new AbortController();
    // All steps share one signal, so their order matters: the device's failure has to come first,
    // because after `abort` each call reports a cancellation.
    const ask = (operation: () => Promise<unknown>) =>
      runDeviceOperation(root, "KEY_VALUE_STORE_GET_ERROR", operation, controller.signal);
    const thrown = new Error("full");
    expect(await ask(() => Promise.reject(thrown))).toEqual({
      success: false,
      left: { kind: "KEY_VALUE_STORE_GET_ERROR", raw: thrown },
    });
    // This operation has already started when the signal fires, so the rejected wait is reported
    // as a cancellation and not as the device's error.
    const pending = ask(() => new Promise(() => {}));
    controller.abort();
    expect(await pending).toMatchObject({ left: { kind: "CANCELLATION_ERROR" } });
    // The signal has fired before this call, so the operation must not even start. `ignorePromise`
    // alone wouldn't notice, because the event doesn't fire again.
    const operation = vi.fn();
    expect(await ask(operation)).toMatchObject({ left: { kind: "CANCELLATION_ERROR" } });
    expect(operation).not.toHaveBeenCalled();
  });
});

it("has all texts that describe errors of the server", () => {
  // A key that is missing from the English texts would leave an error code without its
  // description.
  expect(Object.keys(en)).toEqual(expect.arrayContaining(Object.values(COMMON_ERROR_TO_LOCALE)));
});

// "$&" has a special meaning in the replacement string of `String.replace`, so the first row makes
// sure that a value is inserted literally. The second would read "5e-7" if the number were simply
// converted to a string. Without `data`, the place for the fee stays empty.
it.each([
  [
    jsonRpc(CommonErrorCode.EstimatedFeeChanged, { new_fee: "0.1$&" }),
    "Network fee changed. Current fee: 0.1$&",
  ],
  [
    jsonRpc(CommonErrorCode.EstimatedFeeChanged, { new_fee: 0.0000005 }),
    "Network fee changed. Current fee: 0.0000005",
  ],
  [jsonRpc(CommonErrorCode.EstimatedFeeChanged), "Network fee changed. Current fee: "],
  [jsonRpc(CommonErrorCode.TokenExpired), "Token expired. You should authorize again."],
  [rest({ code: RestErrorCode.TwoFaMismatch }), "Your one time code is incorrect or expired"],
])('describes the error %j to the user as "%s"', async (error, summary) => {
  const { root } = await createTestRoot();
  expect(root.errorParser.describe(error).summary).toBe(summary);
});
