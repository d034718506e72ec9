import { isRecord } from "../basics";
import { endWithSlash } from "../links/prefixes";

export interface EnvironmentValues {
  tovrinWalletJsonRpcUrl: string;
  tovrinWalletJsonRpcTimeout: number; // milliseconds
  tovrinWalletRestApiUrl: string; // ends with "/"
  tovrinWalletSiteUrl: string; // without "/" at its end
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

/** The product's web site. */
export const SITE_URL = (process.env.EXPO_PUBLIC_SITE_URL || "https://tovrin-wallet.example").replace(
  /\/$/,
  "",
);

/** The sandbox: as the emulator sees it, or the one that a browser has the app from. */
function getSandboxOrigin(): string {
  return typeof document === "undefined" ? "http://10.0.2.2:8787" : location.origin;
}

/** The bundler replaces these names by their values, so each is written out. */
export function getBuiltInValues(): EnvironmentValues {
  const origin = getSandboxOrigin();
  return {
    tovrinWalletJsonRpcUrl:
      process.env.EXPO_PUBLIC_JSON_RPC_URL || `${origin.replace("http", "ws")}/api/v1/ws`,
    tovrinWalletJsonRpcTimeout: Number(process.env.EXPO_PUBLIC_JSON_RPC_TIMEOUT) || 30_000,
    tovrinWalletRestApiUrl: endWithSlash(process.env.EXPO_PUBLIC_REST_API_URL || origin),
    tovrinWalletSiteUrl: SITE_URL,
    telegramBotName: process.env.EXPO_PUBLIC_TELEGRAM_BOT_NAME ?? "",
    telegramBotId: process.env.EXPO_PUBLIC_TELEGRAM_BOT_ID ?? "",
    telegramOauthOrigin: process.env.EXPO_PUBLIC_TELEGRAM_OAUTH_ORIGIN || origin,
    googleMobileOauthClientId: process.env.EXPO_PUBLIC_GOOGLE_MOBILE_CLIENT_ID ?? "",
    googleWebOauthClientId: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID ?? "",
    miniAppUrl: "",
  };
}

/** Takes the members of the right type over; the others stay those of `fallback`. */
export function readEnvironmentValues(json: unknown, fallback: EnvironmentValues): EnvironmentValues {
  const given = isRecord(json) ? json : {};
  return Object.fromEntries(
    Object.entries(fallback).map(([name, value]) => [
      name,
      typeof given[name] === typeof value ? given[name] : value,
    ]),
  ) as unknown as EnvironmentValues;
}
