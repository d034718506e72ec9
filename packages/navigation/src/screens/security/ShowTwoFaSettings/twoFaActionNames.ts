import type { TextKey } from "core";

/** The only action in the settings that always needs a second factor. */
export const WITHDRAWAL = "confirm_withdrawal";

const NAMES = new Map<string, TextKey>([
  [WITHDRAWAL, "totpAction.withdrawal"],
  ["exchange", "totpAction.exchange"],
  ["login", "totpAction.login"],
  ["set_limit", "totpAction.set_limit"],
  ["manage_ips", "totpAction.manage_ips"],
]);

/** Returns the key of the action's name, or `undefined` if the settings have no name for it. */
export function getLocaleKeyByTotpActionType(type: string): TextKey | undefined {
  return NAMES.get(type);
}
