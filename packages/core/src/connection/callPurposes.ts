import type { JsonRpcMethod } from "api";

/**
 * Why the app makes each call. This decides when an internal error of the server may open an error screen:
 *
 * - "background": never. The app works without the answer, and keeps its connection even if the call times out.
 * - "screen": only for the first of several failures in a row, because the app may repeat the call at any time. If the
 *   user repeats it by pulling down a list, the next failure counts as the first one.
 * - "user": after every failure, because the user wants something done.
 *
 * During maintenance and for banned users, every failed call opens an error screen, regardless of its purpose.
 */
export const callPurposes: Readonly<Record<JsonRpcMethod, "background" | "screen" | "user">> = {
  "accounts.auth": "screen",
  "accounts.update": "user",
  "accounts.delete": "user",
  "accounts.advert_code": "screen",
  "accounts.register_fcm": "background",
  "accounts.telegram.link": "user",

  "accounts.pin.validate": "user",
  "accounts.pin.set": "user",
  "accounts.biometrics.sign_in.add": "user",
  "accounts.biometrics.2fa.add": "user",
  "accounts.biometrics.delete": "user",
  "accounts.biometry.get_action_payload": "user",
  "accounts.totp.set": "user",
  "accounts.totp.delete": "user",
  "accounts.totp.channels.set": "user",
  "accounts.totp.channels.send_code": "user",
  "accounts.totp.settings.get": "screen",
  "accounts.totp.settings.set": "user",

  "accounts.data.get.list": "screen",
  "accounts.data.create": "user",
  "accounts.data.update": "user",
  "accounts.documents.get.list": "screen",
  "accounts.documents.upload": "user",
  "accounts.documents.update": "user",
  "accounts.documents.types": "screen",

  "sessions.list": "screen",
  "sessions.delete": "user",
  "sessions.history.pagination": "screen",
  "accounts.ip_settings.get": "screen",
  "accounts.ip_settings.add": "user",
  "accounts.ip_settings.update": "user",
  "accounts.ip_settings.delete": "user",
  "accounts.ip_settings.clear": "user",

  "currencies.crypto.list": "screen",
  "currencies.fiat.list": "screen",
  "currencies.rates.get": "screen",
  "currencies.rates.history": "screen",

  "wallets.list": "screen",
  "wallets.create": "user",
  "wallets.update": "user",
  "wallets.balance_history": "screen",
  "wallets.addresses.create": "user",
  "wallets.addresses.update": "user",
  "wallets.addresses.validate": "screen",
  "wallets.deposit.create_link": "user",
  "addresses.pay_links.get": "screen",
  "addresses.pay_links.create": "user",
  "addresses.pay_links.update": "user",
  "addresses.pay_links.code.generate": "user",

  "wallets.transactions": "screen",
  "wallets.transactions.get": "screen",
  "wallets.transactions.report_token.create": "user",
  "wallets.transactions.exchange_token.create": "screen",
  "wallets.transactions.exchange": "user",
  "wallets.withdrawals.estimated_fee": "screen",
  "wallets.withdrawals.create": "user",
  "wallets.withdrawals.confirm": "user",

  "wallets.limits": "screen",
  "wallets.limits.create": "user",
  "wallets.limits.delete": "user",
  "wallets.limits.delete.cancel": "user",

  "logs.find": "screen",
  "logs.get_settings": "screen",
  "logs.update_settings": "user",
  "events.create": "background",
  "rating.create": "user",

  "ads.get": "background",
  "blockchain_network.list": "background",
  "config.exchange": "background",
  error: "user",
};
