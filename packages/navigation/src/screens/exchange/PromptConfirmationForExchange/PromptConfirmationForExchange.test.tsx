/*
 * Drives the confirmation screen through the rendered app and checks it by counting the exchange
 * calls that reach the server. Each test opens its own app, gets a real quote from the form's
 * request and then taps the button. Failures, held answers and lost connections are set up on the
 * server or the network beforehand.
 */
import { CommonErrorCode } from "api";
import { act } from "react";
import { expect, it } from "vitest";
import { renderPhoneLayout } from "../../../testing/renderPhoneLayout";

const USER = "demo2fa";
const EXCHANGE = "wallets.transactions.exchange";

async function openApp() {
  const app = await renderPhoneLayout(USER);
  return {
    ...app,
    // `change` overrides single route parameters of the fresh quote, for example which amount
    // counts as typed.
    async showQuote(change = {}) {
      const quote = await app.requestQuote({
        walletIdFrom: `${USER}-3`,
        currencyFrom: "ETH",
        currencyTo: "USDT",
        valueFrom: "0.5",
      });
      await app.show("PromptConfirmationForExchange", { ...quote, ...change });
    },
  };
}

it("sends an exchange only once, even if the user double-taps the button or tries again after an error", async () => {
  const { server, network, connect, showQuote, find, settle, sees, getStack } = await openApp();
  await showQuote();
  // Both clicks happen inside one `act`, before React can render a disabled button. The result is
  // the total number of calls so far, not the number of new ones.
  const confirm = async () => {
    act(() => {
      find("exchange-submit-btn").click();
      find("exchange-submit-btn").click();
    });
    await settle();
    return server.calls(EXCHANGE).length;
  };
  // This failure comes before the payment is sent, so the count stays 0 and the same quote can
  // still be submitted.
  server.failNext("accounts.totp.settings.get");
  expect([await confirm(), sees("Oops. Something went wrong!")]).toEqual([0, true]);
  server.failNext(EXCHANGE, CommonErrorCode.TwoFaIncorrect);
  expect([await confirm(), sees("Invalid 2FA code")]).toEqual([1, true]);
  // The refusal is now saved in the route, which blocks the button: the count stays 1.
  expect(await confirm()).toBe(1);

  await showQuote();
  // Holding the answer lets the connection drop after the server has received the call. The
  // outcome is then unknown, and another tap must not add to the count of 2.
  const release = server.hold(EXCHANGE);
  await confirm();
  act(() => network.cut());
  release();
  await act(connect);
  expect([await confirm(), sees("The transaction may have gone through"), sees("Edit")]).toEqual([
    2,
    true,
    true,
  ]);

  await showQuote();
  expect([await confirm(), getStack()]).toEqual([3, ["Root", "NotifyAboutSuccessfulExchange"]]);
});

it("ignores a tap right after the confirmation has appeared, because it may be meant for the form", async () => {
  const { root, server, requestQuote, find, tick, settle, click } = await openApp();
  const terms = { walletIdFrom: `${USER}-3`, currencyFrom: "ETH", currencyTo: "USDT", valueFrom: "0.5" };
  const quote = await requestQuote(terms);
  act(() => root.navigationContainer.ref?.navigate("PromptConfirmationForExchange", quote));
  // The tap follows 300 ms after navigation and must send nothing, while the later click sends one
  // call.
  await act(() => tick(300));
  act(() => find("exchange-submit-btn").click());
  await settle();
  expect(server.calls(EXCHANGE)).toEqual([]);
  await click("exchange-submit-btn");
  expect(server.calls(EXCHANGE)).toHaveLength(1);
});

it("doesn't let the user go back to the form while the exchange is being sent", async () => {
  const { server, showQuote, click, settle, pressBack, getStack } = await openApp();
  await showQuote();
  const release = server.hold(EXCHANGE);
  await click("exchange-submit-btn");
  pressBack();
  await settle();
  expect(getStack()).toEqual(["Root", "PromptConfirmationForExchange"]);
  release();
  await settle();
  expect(getStack()).toEqual(["Root", "NotifyAboutSuccessfulExchange"]);
});

it("keeps the amount that the user has typed when a new quote replaces an expired one", async () => {
  const { server, showQuote, settle, click, sees } = await openApp();
  // The flag marks the target amount as the typed one, so the refresh has to keep `valueTo`.
  await showQuote({ isTargetValueLastChanged: true });
  await settle(61_000);
  // The kept 1600 USDT at the new rate of 4000 gives 1600 / 4000 = 0.4 ETH instead of 0.5.
  server.config({ rates: { ETH: 4000 } });
  await click("exchange-submit-btn");
  expect([sees("Exchange rate expired"), sees("0.5 ETH")]).toEqual([true, true]);
  await click("exchange-update-btn");
  expect([sees("Exchange rate expired"), sees("0.4 ETH"), sees("1600 USDT")]).toEqual([false, true, true]);
});
