import * as v from "valibot";
import { ApiError } from "../domain/ApiError";
import { accountRecord } from "../domain/accounts";
import { ipRefusal } from "../domain/ipRules";
import { readToken } from "../domain/tokens";
import type { Methods } from "./Method";
import { text } from "./schemas";

export const accountMethods: Methods<"accounts.auth"> = {
  "accounts.auth": {
    params: v.object({ token: text }),
    async handle({ server, connection }, params) {
      const token = await readToken(server, params.token);
      if (token === "expired") {
        throw new ApiError("TokenExpired");
      }
      if (token === "invalid" || token.kind !== "access") {
        throw new ApiError("InvalidToken");
      }
      const { account, session } = token;
      if (account.isBanned) {
        throw new ApiError("UserBanned");
      }
      const refusal = ipRefusal(account, connection.ip);
      if (refusal) {
        throw new ApiError(refusal === "blocked" ? "IpInBlockedList" : "IpNotInAllowedList");
      }
      connection.login = { account, session };
      return accountRecord(account, session.deviceId);
    },
  },
};
