/*
 * Simulates buying currency by card: a GET request shows the form, and a POST request either shows
 * it again with a problem or deposits the amount. The address decides which wallet gets the money.
 * Nothing is kept between the two requests, so the form carries the address in a hidden field.
 */
import { RestErrorCode } from "api";
import { html } from "hono/html";
import * as v from "valibot";
import { RestError } from "../domain/ApiError";
import { deposit } from "../domain/ledger";
import { findWalletAndAccount, hasAddress } from "../domain/wallets";
import { amount } from "../methods/schemas";
import type { Server } from "../Server";
import { htmlPage } from "./htmlPage";
import type { RestApp } from "./RestApp";

const PATH = "/dev/v1/pay";
/**
 * The form is filled with this number, so a payment succeeds without typing one.
 */
const GOOD_CARD = "4242 4242 4242 4242";
/** The payment page rejects this card number and lets the user try another one. */
const REFUSED_CARD = "4000 0000 0000 0002";

/**
 * Both handlers use this form. With an empty `problem`, the `&&` in the markup yields an empty
 * text and no alert appears.
 */
function writeForm(address: string, currency: string, wanted: string, problem = "") {
  return htmlPage(
    `Buy ${currency}`,
    html`<p>for ${address}</p>
<form method="post">
${problem && html`<strong role="alert">${problem}</strong>`}
<input type="hidden" name="address" value="${address}">
<label>Amount in ${currency}
<input name="amount" value="${wanted}" inputmode="decimal" pattern="\\d+(\\.\\d+)?" required></label>
<label>Card
<input name="card" value="${GOOD_CARD}" inputmode="numeric" required>
<small>${REFUSED_CARD} is refused.</small></label>
<button>Pay</button>
</form>`,
  );
}

/** Simulates the card-payment provider. */
export function addPaymentPage(app: RestApp, server: Server): void {
  app.get(PATH, (c) => {
    const { address = "", currency = "", amount: wanted = "" } = c.req.query();
    return c.html(writeForm(address, currency, wanted));
  });

  app.post(PATH, async (c) => {
    const { address, amount: input, card } = await c.req.parseBody();
    const paid = v.safeParse(amount, input);
    const owner = findWalletAndAccount(server, (wallet) => hasAddress(wallet, String(address)));
    // The schema accepts "0", so a zero amount needs its own check.
    if (!paid.success || paid.output === "0" || !owner) {
      throw new RestError(RestErrorCode.InvalidParams, "Unknown address, or invalid amount");
    }
    const { currency, addresses } = owner.wallet;
    // Runs before the deposit, so a refused card moves no money, and the form comes back with the
    // same address and amount. The comparison is exact, including the spaces; any other text
    // counts as a good card.
    if (card === REFUSED_CARD) {
      return c.html(writeForm(String(address), currency, paid.output, "The bank refuses this card."));
    }
    // The deposit records the network of the address that was paid to, not just the first one of
    // the wallet.
    const place = addresses.find((entry) => entry.address === address);
    deposit(server, owner.account, owner.wallet, paid.output, "incoming", {
      network: place?.network,
      toAddress: place?.address,
    });
    return c.html(
      htmlPage(
        "Paid",
        html`<p>${paid.output} ${currency} is in your wallet. You can go back to the app.</p>`,
      ),
    );
  });
}
