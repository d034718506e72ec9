/*
 * Shows a form for buying currency and, when it is sent, deposits the amount in the wallet that
 * owns the given address. The GET handler fills the form from the query, and the POST handler
 * checks the input again, because a request can arrive without the form.
 */
import { RestErrorCode } from "api";
import { html } from "hono/html";
import * as v from "valibot";
import { RestError } from "../domain/ApiError";
import { deposit } from "../domain/ledger";
import { findOwner, hasAddress } from "../domain/wallets";
import { amount } from "../methods/schemas";
import type { Server } from "../Server";
import { htmlPage } from "./htmlPage";
import type { RestApp } from "./RestApp";

const PATH = "/dev/v1/pay";

/** Stands in for the card-payment provider. */
export function addPayPage(app: RestApp, server: Server): void {
  app.get(PATH, (c) => {
    const { address = "", currency = "", amount: wanted = "" } = c.req.query();
    // The form has no `action`, so the browser posts it to the same URL.
    return c.html(
      htmlPage(
        `Buy ${currency}`,
        html`<p>for ${address}</p>
<form method="post">
<input type="hidden" name="address" value="${address}">
<label>Amount in ${currency}
<input name="amount" value="${wanted}" inputmode="decimal" pattern="\\d+(\\.\\d+)?" required></label>
<button>Pay</button>
</form>`,
      ),
    );
  });

  app.post(PATH, async (c) => {
    const { address, amount: input } = await c.req.parseBody();
    const paid = v.safeParse(amount, input);
    // A form field can be missing or a file, so `String` turns it into text for the comparison.
    const owner = findOwner(server, (wallet) => hasAddress(wallet, String(address)));
    if (!paid.success || paid.output === "0" || !owner) {
      throw new RestError(RestErrorCode.InvalidParams, "No such address, or no amount");
    }
    // The currency comes from the wallet. The one in the query only labels the form.
    const { currency, addresses } = owner.wallet;
    // Finds the network that belongs to the address, since a wallet can have several addresses.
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
