/*
 * Runs the code step of an exchange in the phone layout against a test server whose answers can be
 * held, failed or cut off. Each test opens the step with a fresh quote, types a code, and then
 * disturbs the pending call in a different way. Typing the code is enough to send it.
 */
import { CommonErrorCode } from "api";
import { typeInto } from "common/testing";
import { act } from "react";
import { expect, it } from "vitest";
import { renderPhoneLayout } from "../../../testing/renderPhoneLayout";

const USER = "demo2fa";

async function openCode() {
  const app = await renderPhoneLayout(USER);
  const quote = await app.requestQuote({
    walletIdFrom: `${USER}-3`,
    currencyFrom: "ETH",
    currencyTo: "USDT",
    valueFrom: "0.5",
  });
  const steps = ["PromptConfirmationForExchange", "PromptOtpToExchange"];
  // The confirmation lies below the code screen with the same quote, so there is a screen to
  // return to.
  app.reset("Root", ...steps.map((name) => ({ name, params: quote })));
  await app.settle();
  return { ...app, quote };
}

it("returns to the confirmation if the answer gets lost, and doesn't let the user confirm the quote again", async () => {
  const { server, network, settle, find, sees, getStack } = await openCode();
  server.hold("wallets.transactions.exchange");
  // This is the code that the server issued, so the lost answer is what ends the step, not a wrong
  // code.
  typeInto(find("2fa-input"), server.code({ account: USER }).code);
  await settle();
  act(() => network.cut());
  await settle();
  expect(getStack()).toEqual(["Root", "PromptConfirmationForExchange"]);
  expect([sees("The transaction may have gone through"), sees("Edit")]).toEqual([true, true]);
  expect(find("exchange-submit-btn").ariaDisabled).toBe("true");
});

it("reports a wrong code even if the user goes back while the server is checking the code", async () => {
  const { root, server, quote, reset, settle, find } = await openCode();
  server.failNext("wallets.transactions.exchange", CommonErrorCode.TwoFaIncorrect);
  const release = server.hold("wallets.transactions.exchange");
  typeInto(find("2fa-input"), "000000");
  await settle();
  // Replaces the code screen while the call is still held. The answer is released only afterwards,
  // so the error has to be reported without that screen.
  reset("Root", { name: "PromptConfirmationForExchange", params: quote });
  await settle();
  release();
  await settle();
  expect(root.flashMessage.getMessages().map(({ title }) => title)).toEqual(["Invalid 2FA code"]);
});

it("hides the progress overlay when a notification opens another screen", async () => {
  const { server, show, settle, tick, find } = await openCode();
  server.hold("wallets.transactions.exchange");
  typeInto(find("2fa-input"), "000000");
  await settle();
  // The overlay doesn't have to be there at once, so time passes before the check. The held call
  // keeps it open until the other screen is shown.
  await act(() => tick(2000));
  const isWaiting = () => document.querySelector("[aria-modal] [role=progressbar]") !== null;
  expect(isWaiting()).toBe(true);
  await show("ListLimits");
  expect(isWaiting()).toBe(false);
});
