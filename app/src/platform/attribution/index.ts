import type { DeviceIdentificationStateImpl, Disposer } from "common";
import { reaction } from "mobx";
import { buildSettings } from "../buildSettings";
import { Sentry } from "../crashReporting";
import { loadTenjin, type Tenjin } from "./tenjin";

let tenjin: Tenjin | undefined;

/**
 * Starts install attribution, which finds out which advertising campaign has brought the user to the app. If this
 * fails, the app works without it.
 */
export function initializeTenjin(): void {
  const key = buildSettings.tenjinSdkKey;
  if (key === undefined) {
    console.info("Install attribution is off: TOVRIN_WALLET_TENJIN_SDK_KEY is not set.");
    return;
  }
  try {
    tenjin = loadTenjin();
    tenjin.initialize(key);
  } catch (error) {
    Sentry.captureException(error);
  }
}

/** Reports the ID of this device to Tenjin, the service for install attribution. */
export class TenjinInitializerService {
  constructor(
    private readonly root: {
      readonly deviceIdentificationState: Pick<DeviceIdentificationStateImpl, "deviceId">;
    },
  ) {}

  subscribe(): Disposer {
    return reaction(
      () => this.root.deviceIdentificationState.deviceId,
      (deviceId) => {
        if (deviceId !== undefined) {
          tenjin?.setCustomerUserId(deviceId);
          tenjin?.connect();
        }
      },
      { fireImmediately: true },
    );
  }
}
