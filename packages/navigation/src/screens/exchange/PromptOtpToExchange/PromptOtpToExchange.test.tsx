import { CommonErrorCode } from "api";
import { toISODateString } from "common";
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
  app.reset("Root", ...steps.map((name) => ({ name, params: quote })));
  await app.settle();
  return { ...app, quote };
}

it("returns to the confirmation screen if an exchange request was lost and its quote has expired", async () => {
  const { root, server, quote, tick, page, getStack } = await openCode();
  server.ignoreNext("wallets.transactions.exchange");
  const proof = { code_2fa: server.code({ account: USER }).code, utc_2fa: toISODateString(root.time.now()) };
  act(() => void root.exchangeAttempts.send(quote, proof));
  await act(() => tick(35_000));
  expect(page.textContent).toContain("We don’t know yet whether your last payment went through.");
  await act(() => tick(45_000));
  expect(getStack()).toEqual(["Root", "PromptConfirmationForExchange"]);
  expect(page.textContent).toContain("Update rate");
});

it("reports a wrong code even if the user goes back while the server is checking the code", async () => {
  const { root, server, quote, reset, settle, find } = await openCode();
  server.failNext("wallets.transactions.exchange", CommonErrorCode.TwoFaIncorrect);
  const release = server.hold("wallets.transactions.exchange");
  typeInto(find("2fa-input"), "000000");
  await settle();
  reset("Root", { name: "PromptConfirmationForExchange", params: quote });
  await settle();
  release();
  await settle();
  expect(root.flashMessage.getMessages().map(({ title }) => title)).toEqual(["Invalid 2FA code"]);
});

it("hides the progress overlay when a notification opens another screen", async () => {
  const { server, show, settle, tick, find } = await openCode();
  const release = server.hold("wallets.transactions.exchange");
  typeInto(find("2fa-input"), "000000");
  await settle();
  await act(() => tick(2000));
  const isWaiting = () => document.querySelector("[aria-modal] [role=progressbar]") !== null;
  expect(isWaiting()).toBe(true);
  await show("ListLimits");
  expect(isWaiting()).toBe(false);
  release();
});
