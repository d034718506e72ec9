import type { SessionContext } from "api";

/** Describes this device to the server, for example when the user signs in. */
export interface SessionContextProvider {
  getContext(): SessionContext;
}
