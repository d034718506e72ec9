/*
 * Checks that `readTelegramSignInResult` decodes results in the fragment of the app's own URLs,
 * and returns `undefined` for anything else.
 */
import { expect, it } from "vitest";
import { readTelegramSignInResult } from "./telegramLinks";

const APP = "https://wallet.example";
/**
 * The characters "ë?" become "w6s/" in base64, and the 29 bytes need one "=", so the rows cover
 * both the other alphabet and the padding.
 */
const USER = '{"id":1,"first_name":"Zoë?"}';
const base64 = Buffer.from(USER).toString("base64");

it.each([
  [`${APP}#tgAuthResult=${base64}`, USER],
  [`${APP.toUpperCase()}/log-in?x=1#a=b&tgAuthResult=${encodeURIComponent(base64)}`, USER],
  [`${APP}#tgAuthResult=${base64.replace(/=+$/, "").replaceAll("+", "-").replaceAll("/", "_")}`, USER],
  [`${APP}#tgAuthResult=%%%`, undefined],
  [`${APP}#tgAuthResult=`, undefined],
  [`${APP}?tgAuthResult=${base64}`, undefined],
  [`https://evil.example#tgAuthResult=${base64}`, undefined],
  [`${APP}.evil.example#tgAuthResult=${base64}`, undefined],
  [`${APP}@evil.example#tgAuthResult=${base64}`, undefined],
  ["about:blank", undefined],
])("only reads the result of a Telegram sign-in from URLs of the app's own site: %s", (address, result) => {
  expect(readTelegramSignInResult(address, `${APP}/`)).toBe(result);
  expect(readTelegramSignInResult(address, "")).toBeUndefined();
});
