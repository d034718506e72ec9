/*
 * Manages an account's lists of allowed and blocked IP addresses, which share the array
 * account.ips and differ only in each entry's type. Handlers that take an address normalize it and
 * look for duplicates before they touch the array, so a rejected call changes nothing. Each
 * successful change ends with a notification to the user.
 */
import { type IpInfo, IpType, type OpaqueId } from "api";
import * as v from "valibot";
import { ApiError } from "../domain/ApiError";
import { createUniqueTimestamp } from "../domain/accounts";
import { normalizeIp } from "../domain/ipRules";
import { notifyUser } from "../domain/notificationFeed";
import type { Call, Methods } from "./Method";
import { emptyObject, text } from "./schemas";

const entry = { ip: text, name: text, type: v.enum(IpType) };

/**
 * Returns the normalized address, which is the form that gets stored, so two spellings of one
 * address count as duplicates. The same address may still appear once in each list. An update
 * passes its own entry as `changed`; otherwise, renaming an entry without changing its address
 * would fail as a duplicate.
 */
function readIp({ account }: Call, input: string, type: IpType, changed?: IpInfo): string {
  const ip = normalizeIp(input);
  if (ip === undefined) {
    throw new ApiError("InvalidIpAddress");
  }
  if (account.ips.some((other) => other !== changed && other.type === type && other.ip === ip)) {
    throw new ApiError("IpAddressAlreadyExists");
  }
  return ip;
}

function getEntry({ account }: Call, id: OpaqueId): IpInfo {
  const found = account.ips.find((candidate) => candidate.id === id);
  if (!found) {
    throw new ApiError("IpAddressNotFound");
  }
  return found;
}

function announce({ server, account }: Call, type: IpType, ip: string): void {
  notifyUser(server, account, type === "white" ? "allowed_ip_manage" : "blocked_ip_manage", { ip });
}

export const ipSettingsMethods: Methods<
  | "accounts.ip_settings.get"
  | "accounts.ip_settings.add"
  | "accounts.ip_settings.update"
  | "accounts.ip_settings.delete"
  | "accounts.ip_settings.clear"
> = {
  "accounts.ip_settings.get": {
    params: emptyObject,
    handle: ({ account }) => ({
      white_ips: account.ips.filter(({ type }) => type === "white"),
      black_ips: account.ips.filter(({ type }) => type === "black"),
    }),
  },

  "accounts.ip_settings.add": {
    params: v.object(entry),
    handle(call, { ip: input, name, type }) {
      const { server, account } = call;
      const ip = readIp(call, input, type);
      account.ips.push({
        id: server.random.id(),
        name,
        ip,
        type,
        created_at: createUniqueTimestamp(server, account),
      });
      announce(call, type, ip);
      return {};
    },
  },

  "accounts.ip_settings.update": {
    params: v.object({ id: text, ...entry }),
    handle(call, { id, ip: input, name, type }) {
      const changed = getEntry(call, id);
      const ip = readIp(call, input, type, changed);
      // Changes the entry in place, so it keeps its id, creation time and position. A new type
      // moves it to the other list, and the notification then names that list.
      Object.assign(changed, { ip, name, type });
      announce(call, type, ip);
      return {};
    },
  },

  "accounts.ip_settings.delete": {
    params: v.object({ id: text }),
    handle(call, { id }) {
      // Keeps the entry itself, because the notification needs its type and address after the
      // removal.
      const deleted = getEntry(call, id);
      call.account.ips = call.account.ips.filter((other) => other !== deleted);
      announce(call, deleted.type, deleted.ip);
      return {};
    },
  },

  "accounts.ip_settings.clear": {
    params: v.object({ type: v.literal("white") }),
    // The schema accepts only "white", so the blocked list can't be cleared in one call.
    handle(call, { type }) {
      call.account.ips = call.account.ips.filter((other) => other.type !== type);
      announce(call, type, "");
      return {};
    },
  },
};
