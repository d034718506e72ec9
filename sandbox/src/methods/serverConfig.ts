import { ApiError } from "../domain/ApiError";
import type { Methods } from "./Method";
import { empty, nothing } from "./schemas";

export const serverConfigMethods: Methods<
  "ads.get" | "blockchain_network.list" | "config.exchange" | "error"
> = {
  "ads.get": {
    params: empty,
    handle: ({ server }) => ({ items: server.config.adverts }),
  },

  "blockchain_network.list": {
    params: empty,
    handle: ({ server }) => server.config.networks,
  },

  "config.exchange": {
    params: empty,
    handle: ({ server }) => ({ is_active: server.config.isExchangeActive }),
  },

  error: {
    params: nothing,
    handle() {
      throw new ApiError("InternalError", "Requested by the developer panel");
    },
  },
};
