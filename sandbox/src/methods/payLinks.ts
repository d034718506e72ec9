/*
 * Manages payment links, each of which ties a short code to an address and currency of an account.
 * Codes are unique across all accounts, whereas a link is looked up only within the caller's own.
 * Creating and updating share one function that checks the code before it changes the link.
 */
import type { PayLink } from "api";
import * as v from "valibot";
import { ApiError } from "../domain/ApiError";
import { hasAddress } from "../domain/wallets";
import type { Server } from "../Server";
import type { Call, Methods } from "./Method";
import { amount, emptyObject, text } from "./schemas";

const code = v.pipe(text, v.regex(/^[A-Za-z0-9]{1,64}$/));

/**
 * Compares codes exactly, so "abc" and "ABC" are different. `except` lets a link keep its own code
 * when only its amount changes.
 */
function isTaken(server: Server, wanted: string, except?: PayLink): boolean {
  return [...server.state.accounts.values()].some(({ payLinks }) =>
    payLinks.some((link) => link !== except && link.code === wanted),
  );
}

function findLink({ account }: Call, address: string, currency: string): PayLink | undefined {
  return account.payLinks.find((link) => link.address === address && link.currency === currency);
}

/**
 * Throws before assigning anything, so a taken code leaves the link as it was. Omitting the amount
 * resets it to "0" and doesn't keep the previous one.
 */
function changeLink({ server }: Call, link: PayLink, newCode: string, newAmount = "0"): PayLink {
  if (isTaken(server, newCode, link)) {
    throw new ApiError("LinkCodeAlreadyExists");
  }
  return Object.assign(link, { code: newCode, amount: newAmount });
}

export const payLinkMethods: Methods<
  | "addresses.pay_links.get"
  | "addresses.pay_links.create"
  | "addresses.pay_links.update"
  | "addresses.pay_links.code.generate"
> = {
  "addresses.pay_links.get": {
    params: v.object({ currency: text, address: text }),
    handle(call, { currency, address }) {
      const link = findLink(call, address, currency);
      return link ? { link } : {};
    },
  },

  "addresses.pay_links.create": {
    params: v.object({ code, address: text, currency: text, amount: v.optional(amount) }),
    handle(call, { address, currency, ...params }) {
      const { server, account } = call;
      if (!account.wallets.some((wallet) => hasAddress(wallet, address))) {
        throw new ApiError("InvalidParams", "Not an address of this account");
      }
      const existing = findLink(call, address, currency);
      // An address and currency have one link, so a second call changes that link and keeps its
      // id. A new link gets its real code in the next step.
      const link = existing ?? { id: server.random.id(), code: "", address, currency, amount: "0" };
      changeLink(call, link, params.code, params.amount);
      // Stored only now, because a taken code must not leave a half-made link in the account.
      if (!existing) {
        account.payLinks.push(link);
      }
      return { link };
    },
  },

  "addresses.pay_links.update": {
    params: v.object({ id: text, code, amount: v.optional(amount) }),
    handle(call, params) {
      const link = call.account.payLinks.find(({ id }) => id === params.id);
      if (!link) {
        throw new ApiError("InvalidParams", `Unknown link ${params.id}`);
      }
      return { link: changeLink(call, link, params.code, params.amount) };
    },
  },

  "addresses.pay_links.code.generate": {
    params: emptyObject,
    handle({ server }) {
      let proposal: string;
      // Draws again until no account uses the code. The proposal isn't reserved, so creating the
      // link checks it once more.
      do {
        proposal = server.random.text(8);
      } while (isTaken(server, proposal));
      return { code: proposal };
    },
  },
};
