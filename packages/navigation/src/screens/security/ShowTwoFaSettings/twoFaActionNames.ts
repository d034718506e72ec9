import type { TextKey } from "core";

/** The action that always needs a second factor. */
export const WITHDRAWAL = "confirm_withdrawal";

const NAMES = new Map<string, TextKey>([
  [WITHDRAWAL, "totpAction.withdrawal"],
  ["exchange", "totpAction.exchange"],
  ["login", "totpAction.login"],
  ["set_limit", "totpAction.set_limit"],
  ["manage_ips", "totpAction.manage_ips"],
]);

/** Returns `undefined` for actions that don't appear in the settings. */
export function getLocaleKeyByTotpActionType(type: string): TextKey | undefined {
  return NAMES.get(type);
}
