import type { SessionContext } from "api";

/** What the server is told about this device when the user signs in. */
export interface SessionContextProvider {
  getContext(): SessionContext;
}
