import { base64urlnopad, utf8 } from "@scure/base";
import { type EnvironmentValues, formatQuery, parseQuery } from "common";

type Values = Pick<EnvironmentValues, "telegramBotId" | "telegramBotName" | "tovrinWalletRestApiUrl">;

/** For builds without a Telegram bot, the sandbox simulates Telegram. */
function getSandboxPage({ tovrinWalletRestApiUrl }: Values, name: string): string {
  return `${tovrinWalletRestApiUrl}dev/v1/telegram/${name}`;
}

/**
 * Returns the URL of the page on which the user signs in to Telegram. Telegram then sends them back to `returnTo`, with
 * the result in the URL.
 */
export function generateTelegramAuthUrl(values: Values, origin: string, returnTo: string): string {
  const { telegramBotId } = values;
  const page = telegramBotId ? "https://oauth.telegram.org/auth" : getSandboxPage(values, "auth");
  return `${page}?${formatQuery({ bot_id: telegramBotId, origin, embed: "1", return_to: returnTo })}`;
}

/** Returns the link to the chat with the bot that sends one-time codes. */
export function getTelegramBotLink(values: Values): string {
  const { telegramBotName } = values;
  return telegramBotName ? `https://t.me/${telegramBotName}` : getSandboxPage(values, "bot");
}

const ORIGIN = /^https?:\/\/[^/?#]*/i;

const getOrigin = (address: string) => ORIGIN.exec(address)?.[0].toLowerCase();

/**
 * Reads the result of the Telegram sign-in from the URL to which Telegram sends the user back. Ignores URLs of other
 * sites, because they could name someone else's Telegram account.
 */
export function readTelegramSignInResult(address: string, returnTo: string): string | undefined {
  const [page = "", fragment = ""] = address.split("#");
  const origin = getOrigin(page);
  const { tgAuthResult } = parseQuery(fragment);
  if (!tgAuthResult || origin === undefined || origin !== getOrigin(returnTo)) {
    return undefined;
  }
  try {
    const text = tgAuthResult.replace(/\+/g, "-").replace(/\//g, "_").replace(/=+$/, "");
    return utf8.encode(base64urlnopad.decode(text));
  } catch {
    return undefined;
  }
}
