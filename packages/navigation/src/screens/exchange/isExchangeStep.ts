import type { ScreenName } from "core";

const STEPS: readonly string[] = [
  "PromptExchangeReceipt",
  "PromptCryptoToExchange",
  "PromptConfirmationForExchange",
  "PromptOtpToExchange",
] satisfies ScreenName[];

/** Whether this screen leads to the result of an exchange, which replaces the screen. */
export function isExchangeStep(name: string): boolean {
  return STEPS.includes(name);
}
