import { base64urlnopad, utf8 } from "@scure/base";
import { type EnvironmentValues, formatQuery, parseQuery } from "common";

type Values = Pick<EnvironmentValues, "telegramBotId" | "telegramBotName" | "tovrinWalletRestApiUrl">;

/** The sandbox plays Telegram for an app that has no bot there. */
function getSandboxPage({ tovrinWalletRestApiUrl }: Values, name: string): string {
  return `${tovrinWalletRestApiUrl}dev/v1/telegram/${name}`;
}

/** Where the user says which Telegram account is his. The answer comes with the address to which he is led back. */
export function generateTelegramAuthUrl(values: Values, origin: string, returnTo: string): string {
  const { telegramBotId } = values;
  const page = telegramBotId ? "https://oauth.telegram.org/auth" : getSandboxPage(values, "auth");
  return `${page}?${formatQuery({ bot_id: telegramBotId, origin, embed: "1", return_to: returnTo })}`;
}

/** The chat with the bot that sends one-time codes. */
export function getTelegramBotLink(values: Values): string {
  const { telegramBotName } = values;
  return telegramBotName ? `https://t.me/${telegramBotName}` : getSandboxPage(values, "bot");
}

const ORIGIN = /^https?:\/\/[^/?#]*/i;

const getOrigin = (address: string) => ORIGIN.exec(address)?.[0].toLowerCase();

/**
 * What Telegram says about its user, from the address to which its log-in leads back. Only there can it be trusted: any
 * page on the way could name another one.
 */
export function readTelegramResult(address: string, returnTo: string): string | undefined {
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
