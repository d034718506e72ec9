import { isRecord } from "../basics";
import { ensureTrailingSlash } from "../links/prefixes";

export interface EnvironmentValues {
  tovrinWalletJsonRpcUrl: string;
  tovrinWalletJsonRpcTimeout: number; // milliseconds
  tovrinWalletRestApiUrl: string; // ends with "/"
  tovrinWalletSiteUrl: string; // no trailing "/"
  telegramBotName: string;
  telegramBotId: string;
  telegramOauthOrigin: string;
  googleMobileOauthClientId: string;
  googleWebOauthClientId: string;
  miniAppUrl: string;
}

export interface Environment {
  id?: string;
  isDefault: boolean;
  values: EnvironmentValues;
}

export const SITE_URL = removeTrailingSlash(
  process.env.EXPO_PUBLIC_SITE_URL || "https://tovrin-wallet.example",
);

/**
 * Returns the address of the sandbox. In a browser, this is the server that the app was loaded from. In an Android
 * emulator, it's the computer that runs the emulator, which is always at 10.0.2.2.
 */
function getSandboxOrigin(): string {
  return typeof document === "undefined" ? "http://10.0.2.2:8787" : location.origin;
}

/** The bundler replaces `process.env.NAME` with the value, so every name has to be written out. */
export function getBuildSettings(): EnvironmentValues {
  const origin = getSandboxOrigin();
  return {
    tovrinWalletJsonRpcUrl:
      process.env.EXPO_PUBLIC_JSON_RPC_URL || `${origin.replace("http", "ws")}/api/v1/ws`,
    tovrinWalletJsonRpcTimeout: Number(process.env.EXPO_PUBLIC_JSON_RPC_TIMEOUT) || 30_000,
    tovrinWalletRestApiUrl: ensureTrailingSlash(process.env.EXPO_PUBLIC_REST_API_URL || origin),
    tovrinWalletSiteUrl: SITE_URL,
    telegramBotName: process.env.EXPO_PUBLIC_TELEGRAM_BOT_NAME ?? "",
    telegramBotId: process.env.EXPO_PUBLIC_TELEGRAM_BOT_ID ?? "",
    telegramOauthOrigin: process.env.EXPO_PUBLIC_TELEGRAM_OAUTH_ORIGIN || origin,
    googleMobileOauthClientId: process.env.EXPO_PUBLIC_GOOGLE_MOBILE_CLIENT_ID ?? "",
    googleWebOauthClientId: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID ?? "",
    miniAppUrl: "",
  };
}

/** Takes the settings that have the right type from `json`, and all others from `fallback`. */
export function readEnvironmentValues(json: unknown, fallback: EnvironmentValues): EnvironmentValues {
  const given = isRecord(json) ? json : {};
  const values = Object.fromEntries(
    Object.entries(fallback).map(([name, value]) => [
      name,
      typeof given[name] === typeof value ? given[name] : value,
    ]),
  ) as unknown as EnvironmentValues;
  return {
    ...values,
    tovrinWalletRestApiUrl: ensureTrailingSlash(values.tovrinWalletRestApiUrl),
    tovrinWalletSiteUrl: removeTrailingSlash(values.tovrinWalletSiteUrl),
  };
}

function removeTrailingSlash(address: string): string {
  return address.replace(/\/$/, "");
}
