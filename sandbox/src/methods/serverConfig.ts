/*
 * Answers requests for adverts, networks and the state of the exchange straight from the server's
 * configuration, and offers a method that fails on purpose. All of them can be called before
 * sign-in, so the handlers use only the server and no account.
 */
import { ApiError } from "../domain/ApiError";
import type { Methods } from "./Method";
import { emptyObject, noParams } from "./schemas";

export const serverConfigMethods: Methods<
  "ads.get" | "blockchain_network.list" | "config.exchange" | "error"
> = {
  "ads.get": {
    params: emptyObject,
    handle: ({ server }) => ({ items: server.config.adverts }),
  },

  "blockchain_network.list": {
    params: emptyObject,
    handle: ({ server }) => server.config.networks,
  },

  "config.exchange": {
    params: emptyObject,
    handle: ({ server }) => ({ is_active: server.config.isExchangeActive }),
  },

  error: {
    params: noParams,
    handle() {
      throw new ApiError("InternalError", "Requested by the developer panel");
    },
  },
};
