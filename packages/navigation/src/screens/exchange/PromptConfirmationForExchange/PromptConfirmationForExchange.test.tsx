import { CommonErrorCode } from "api";
import { act } from "react";
import { expect, it } from "vitest";
import { renderPhoneLayout } from "../../../testing/renderPhoneLayout";

const USER = "demo2fa";
const EXCHANGE = "wallets.transactions.exchange";

it("sends an exchange only once, even if the user double-taps the button or tries again after an error", async () => {
  const { server, requestQuote, show, find, settle, sees, getStack } = await renderPhoneLayout(USER);
  const showQuote = async () =>
    show(
      "PromptConfirmationForExchange",
      await requestQuote({
        walletIdFrom: `${USER}-3`,
        currencyFrom: "ETH",
        currencyTo: "USDT",
        valueFrom: "0.5",
      }),
    );
  await showQuote();
  const confirm = async () => {
    act(() => {
      find("exchange-submit-btn").click();
      find("exchange-submit-btn").click();
    });
    await settle();
    return server.calls(EXCHANGE).length;
  };
  server.failNext("accounts.totp.settings.get");
  expect([await confirm(), sees("Oops. Something went wrong!")]).toEqual([0, true]);
  server.failNext(EXCHANGE, CommonErrorCode.TwoFaIncorrect);
  expect([await confirm(), sees("Invalid 2FA code")]).toEqual([1, true]);
  expect(await confirm()).toBe(1);
  await showQuote();
  expect([await confirm(), getStack()]).toEqual([2, ["Root", "NotifyAboutSuccessfulExchange"]]);
});
