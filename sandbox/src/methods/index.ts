import type { JsonRpcMethod } from "api";
import { safeParse } from "valibot";
import type { Connection } from "../connection";
import { ApiError } from "../domain/ApiError";
import type { Server } from "../Server";
import { accountMethods } from "./account";
import { currencyMethods } from "./currencies";
import type { AnyMethod, Methods, OpenMethod } from "./Method";
import { serverConfigMethods } from "./serverConfig";
import { walletMethods } from "./wallets";

const METHODS: Partial<Methods<JsonRpcMethod>> = {
  ...accountMethods,
  ...currencyMethods,
  ...serverConfigMethods,
  ...walletMethods,
};
const METHODS_BY_NAME = new Map<string, AnyMethod>(Object.entries(METHODS));

const OPEN_METHODS: Record<OpenMethod, true> = {
  "accounts.auth": true,
  "ads.get": true,
  "blockchain_network.list": true,
  "config.exchange": true,
  "events.create": true,
  error: true,
};

/** Calls a method by its name, once all that stands against it is checked. */
export function runMethod(server: Server, connection: Connection, name: string, rawParams: unknown): unknown {
  if (server.config.isMaintenance) {
    throw new ApiError("Maintenance");
  }
  const method = METHODS_BY_NAME.get(name);
  if (!method) {
    throw new ApiError("MethodNotFound", `Unknown method ${name}`);
  }
  const { login } = connection;
  if (!login && !Object.hasOwn(OPEN_METHODS, name)) {
    throw new ApiError("Unauthorized");
  }
  if (login?.account.isBanned) {
    throw new ApiError("UserBanned");
  }
  const params = safeParse(method.params, rawParams ?? {});
  if (!params.success) {
    const [issue] = params.issues;
    const path = issue.path?.map(({ key }) => String(key)).join(".") ?? "params";
    throw new ApiError("InvalidParams", `${path}: ${issue.message}`);
  }
  return method.handle({ server, connection, ...login }, params.output);
}
