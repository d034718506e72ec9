/*
 * Answers an account's wallet calls: listing, adding, showing or hiding, and the balance history.
 * Each entry pairs a schema for the params with a handler. Handlers that change a wallet do so
 * before they send the event, so the event is sent with the new state.
 */
import * as v from "valibot";
import { ApiError } from "../domain/ApiError";
import { sendWalletEvent } from "../domain/events";
import { getBalanceHistory } from "../domain/getBalanceHistory";
import { addWallet, getCurrency, getWallet } from "../domain/wallets";
import type { Methods } from "./Method";
import { emptyObject, text } from "./schemas";

export const walletMethods: Methods<
  "wallets.list" | "wallets.create" | "wallets.update" | "wallets.balance_history"
> = {
  "wallets.list": {
    params: emptyObject,
    handle: ({ account }) => account.wallets,
  },

  "wallets.create": {
    params: v.object({ currency: text, name: text }),
    handle({ server, account }, { currency }) {
      const { options } = getCurrency(server, currency);
      // One of the two options is enough. A refusal comes before `addWallet`, so it leaves the
      // account unchanged.
      if (!options.addable && !options.deposit_is_active) {
        throw new ApiError("CurrencyActionUnavailable");
      }
      const wallet = addWallet(server, account, currency);
      sendWalletEvent(server, account, "wallet_create", wallet);
      return { wallet };
    },
  },

  "wallets.update": {
    params: v.object({ wallet_id: text, is_visible: v.boolean() }),
    handle({ server, account }, { wallet_id, is_visible }) {
      const wallet = getWallet(account, wallet_id);
      // True only when a visible wallet becomes hidden, so showing a wallet or hiding a hidden one
      // skips both checks below.
      const isHidden = wallet.is_visible && !is_visible;
      // Totals are text, so this relies on zero being written exactly as "0".
      if (isHidden && wallet.total !== "0") {
        throw new ApiError("InvalidParams", "A wallet with funds can't be hidden");
      }
      if (isHidden && !getCurrency(server, wallet.currency).options.is_visible_changeable) {
        throw new ApiError("InvalidParams", `${wallet.currency} can't be hidden`);
      }
      // A repeated request succeeds too, but sends no second event.
      if (wallet.is_visible !== is_visible) {
        wallet.is_visible = is_visible;
        sendWalletEvent(server, account, "wallet_visibility_change", wallet);
      }
      return { wallet };
    },
  },

  "wallets.balance_history": {
    params: emptyObject,
    handle: ({ server, account }) => ({ items: getBalanceHistory(server, account) }),
  },
};
