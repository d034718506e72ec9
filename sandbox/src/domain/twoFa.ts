/*
 * Switches two-factor authentication of an account on and off and adds channels for its codes.
 * Switching on keeps channels that already exist, while switching off clears all of this state,
 * including sent codes.
 */
import type { TwoFaProviderKind } from "api";
import type { Server } from "../Server";
import type { AccountState } from "../state";
import { createUniqueTimestamp } from "./accounts";
import { turnOffBiometrics } from "./biometrics";
import { DEFAULT_PROTECTED_ACTIONS } from "./twoFaProofs";

export function addTwoFaChannel(server: Server, account: AccountState, kind: TwoFaProviderKind): void {
  const { channels } = account.twoFa;
  if (!channels.some((channel) => channel.kind === kind)) {
    channels.push({ kind, created_at: createUniqueTimestamp(server, account) });
  }
}

export function switchOnTwoFa(
  server: Server,
  account: AccountState,
  secret: string,
  firstChannel: TwoFaProviderKind,
): void {
  const { twoFa } = account;
  twoFa.secret = secret;
  // Copied so that changing one account's list can't alter the shared defaults.
  twoFa.protectedActions = [...DEFAULT_PROTECTED_ACTIONS];
  addTwoFaChannel(server, account, firstChannel);
}

export function switchOffTwoFa(account: AccountState): void {
  // Replaces the whole object, so a reference to the old `twoFa` is stale afterwards.
  account.twoFa = { secret: null, channels: [], protectedActions: [], sentCodes: [] };
  turnOffBiometrics(account, ["2fa"]);
}
