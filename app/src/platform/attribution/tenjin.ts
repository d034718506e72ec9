import type { TenjinSDK } from "react-native-tenjin";

export type Tenjin = Pick<TenjinSDK, "initialize" | "setCustomerUserId" | "connect">;

/** Throws in a build that lacks the module. An import would throw too, before the app could go on without it. */
export function loadTenjin(): Tenjin {
  return require("react-native-tenjin").default;
}
