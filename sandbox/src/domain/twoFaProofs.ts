import type { TotpActionType, TwoFaProof } from "api";
import * as v from "valibot";
import type { Server } from "../Server";
import type { AccountState } from "../state";
import { ApiError } from "./ApiError";
import { hasTwoFa } from "./accounts";
import { isBiometricSignatureValid } from "./biometrics";
import { checkCode } from "./oneTimeCodes";
import { isSignedByServer, signAsServer } from "./signatures";

/**
 * The actions in the settings for two-factor authentication, in the order in which the app shows them. Users can choose
 * which of them need a second factor, except that withdrawals always need one.
 */
export const SWITCHABLE_ACTIONS: TotpActionType[] = [
  "confirm_withdrawal",
  "exchange",
  "login",
  "set_limit",
  "manage_ips",
];
export const DEFAULT_PROTECTED_ACTIONS: TotpActionType[] = ["confirm_withdrawal", "set_limit", "manage_ips"];
/** Actions that are always protected while two-factor authentication is on. */
const ALWAYS_PROTECTED_ACTIONS: TotpActionType[] = [
  "change_totp_settings",
  "delete_totp_key",
  "delete_account",
];
export const ACTIONS = [...SWITCHABLE_ACTIONS, ...ALWAYS_PROTECTED_ACTIONS];
/** Actions that are impossible without two-factor authentication. */
const ACTIONS_THAT_NEED_TWO_FA: TotpActionType[] = [
  "confirm_withdrawal",
  "change_totp_settings",
  "delete_totp_key",
];

const codeProof = v.object({ code_2fa: v.string(), utc_2fa: v.string() });
const biometricProof = v.object({
  biometry_signature: v.string(),
  payload: v.string(),
  server_signature: v.string(),
});

export function getActionsThatNeedProof(account: AccountState): TotpActionType[] {
  return hasTwoFa(account)
    ? [...account.twoFa.protectedActions, ...ALWAYS_PROTECTED_ACTIONS]
    : ["confirm_withdrawal"];
}

/** Creates a payload for the app to sign. The signature is only valid for this method and this account. */
export function createPayloadToSign(server: Server, account: AccountState, method: string) {
  const content = { method, account: account.profile.id, at: server.time.now() };
  const payload = Buffer.from(JSON.stringify(content)).toString("base64");
  return { payload, server_signature: signAsServer(server, payload) };
}

function isOwnPayload(server: Server, account: AccountState, method: string, payload: string): boolean {
  const { method: signedMethod, account: owner, at } = JSON.parse(Buffer.from(payload, "base64").toString());
  const age = server.time.now() - at;
  return (
    signedMethod === method && owner === account.profile.id && age <= server.numbers.biometricPayloadLife
  );
}

export function requireCorrectCode(
  server: Server,
  account: AccountState,
  secret: string,
  code: string,
  clientTime: string,
): void {
  const check = checkCode(server, account, secret, code, clientTime);
  if (check !== "right") {
    throw new ApiError(check === "clock_off" ? "IncorrectSystemTime" : "TwoFaIncorrect");
  }
}

/**
 * If the action needs a second factor, checks the one-time code or biometric signature in `params`. Throws if it is
 * missing or invalid.
 */
export function requireTwoFaProof(
  server: Server,
  account: AccountState,
  deviceId: string,
  method: string,
  action: TotpActionType,
  params: unknown,
): void {
  const { secret } = account.twoFa;
  if (secret === null) {
    if (ACTIONS_THAT_NEED_TWO_FA.includes(action)) {
      throw new ApiError("TwoFaRequired");
    }
    return;
  }
  if (!getActionsThatNeedProof(account).includes(action)) {
    return;
  }
  const code = v.safeParse(codeProof, params);
  if (code.success) {
    requireCorrectCode(server, account, secret, code.output.code_2fa, code.output.utc_2fa);
    return;
  }
  const biometric = v.safeParse(biometricProof, params);
  if (biometric.success) {
    const { biometry_signature, payload, server_signature } = biometric.output satisfies TwoFaProof;
    if (
      isSignedByServer(server, payload, server_signature) &&
      isOwnPayload(server, account, method, payload) &&
      isBiometricSignatureValid(account, deviceId, "2fa", biometry_signature, payload)
    ) {
      return;
    }
  }
  throw new ApiError("TwoFaIncorrect");
}
