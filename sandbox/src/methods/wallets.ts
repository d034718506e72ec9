import type { Methods } from "./Method";
import { empty } from "./schemas";

export const walletMethods: Methods<"wallets.list"> = {
  "wallets.list": {
    params: empty,
    handle: ({ account }) => account.wallets,
  },
};
