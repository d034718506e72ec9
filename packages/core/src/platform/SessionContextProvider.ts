import type { SessionContext } from "api";

/** Provides the description of this device that the server gets when the user signs in. */
export interface SessionContextProvider {
  getContext(): SessionContext;
}
