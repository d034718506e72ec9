import type { ScreenName } from "core";

const STEPS: readonly string[] = [
  "PromptExchangeReceipt",
  "PromptCryptoToExchange",
  "PromptConfirmationForExchange",
  "PromptOtpToExchange",
] satisfies ScreenName[];

/** Whether this screen is a step of an exchange. The result of the exchange replaces all steps. */
export function isExchangeStep(name: string): boolean {
  return STEPS.includes(name);
}
