import type { LocalAuthClientService } from "../auth";
import type { Alert, BootSplash, ExternalLocation, Haptics } from "../platform";
import type { BaseRootService } from "./BaseRootService";

/** What screens reach through `useRoot()`: the members of every root and those that a platform adds. */
export interface Root extends BaseRootService {
  readonly alert: Alert;
  readonly authHelper: LocalAuthClientService;
  readonly bootSplash: BootSplash;
  readonly externalLocation: ExternalLocation;
  readonly haptics: Haptics;
}
