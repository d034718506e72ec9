/*
 * Merges the method tables of the individual feature modules into one lookup and dispatches each
 * client call through it. A call passes a fixed series of checks: maintenance, known name,
 * sign-in, ban, parameters, then second factor. The first failing check throws an ApiError, so a
 * handler runs only after all of them pass.
 */
import type { JsonRpcMethod } from "api";
import { safeParse } from "valibot";
import type { Connection } from "../connection";
import { ApiError } from "../domain/ApiError";
import { requireTwoFaProof } from "../domain/twoFaProofs";
import type { Server } from "../Server";
import { accountMethods } from "./account";
import { addressMethods } from "./addresses";
import { biometricsMethods } from "./biometrics";
import { currencyMethods } from "./currencies";
import { exchangeMethods } from "./exchange";
import { ipSettingsMethods } from "./ipSettings";
import { limitMethods } from "./limits";
import type { AnyMethod, Methods } from "./Method";
import { getProtectedAction, isPublicMethod } from "./methodAccess";
import { notificationMethods } from "./notifications";
import { payLinkMethods } from "./payLinks";
import { pinMethods } from "./pin";
import { serverConfigMethods } from "./serverConfig";
import { sessionMethods } from "./sessions";
import { transactionMethods } from "./transactions";
import { twoFactorMethods } from "./twoFactor";
import { verificationMethods } from "./verification";
import { walletMethods } from "./wallets";
import { withdrawalMethods } from "./withdrawals";

const METHODS: Methods<JsonRpcMethod> = {
  ...accountMethods,
  ...addressMethods,
  ...biometricsMethods,
  ...currencyMethods,
  ...exchangeMethods,
  ...ipSettingsMethods,
  ...limitMethods,
  ...notificationMethods,
  ...payLinkMethods,
  ...pinMethods,
  ...serverConfigMethods,
  ...sessionMethods,
  ...transactionMethods,
  ...twoFactorMethods,
  ...verificationMethods,
  ...walletMethods,
  ...withdrawalMethods,
};
/**
 * A Map finds only the names listed above, whereas indexing the plain object with a client's text
 * such as "constructor" would also find inherited properties.
 */
const METHODS_BY_NAME = new Map<string, AnyMethod>(Object.entries(METHODS));

/** Calls a method by its name, after checking that the client may do so. */
export function runMethod(server: Server, connection: Connection, name: string, rawParams: unknown): unknown {
  if (server.config.isMaintenance) {
    throw new ApiError("Maintenance");
  }
  const method = METHODS_BY_NAME.get(name);
  if (!method) {
    throw new ApiError("MethodNotFound", `Unknown method ${name}`);
  }
  const { login } = connection;
  if (!login && !isPublicMethod(name)) {
    throw new ApiError("Unauthorized");
  }
  if (login?.account.isBanned) {
    throw new ApiError("UserBanned");
  }
  // Absent parameters count as an empty object, so methods whose fields are all optional can be
  // called without any.
  const params = safeParse(method.params, rawParams ?? {});
  if (!params.success) {
    const [issue] = params.issues;
    // Joins nested keys with dots, as in "settings.exclude", and falls back to "params" if the
    // value as a whole is wrong.
    const path = issue.path?.map(({ key }) => String(key)).join(".") ?? "params";
    throw new ApiError("InvalidParams", `${path}: ${issue.message}`);
  }
  const action = getProtectedAction(name);
  if (login && action) {
    // Takes the raw parameters, because object schemas drop keys they don't declare, and the
    // handlers' schemas don't declare the proof.
    requireTwoFaProof(server, login.account, login.session.deviceId, name, action, rawParams);
  }
  // Without a login the spread adds nothing, so handlers of public methods can't rely on an
  // account or session.
  return method.handle({ server, connection, ...login }, params.output);
}
