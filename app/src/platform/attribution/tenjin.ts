import { requireNativeModule } from "expo";

/** Implemented in `modules/install-attribution`. */
export interface Tenjin {
  initialize(apiKey: string): void;
  setCustomerUserId(userId: string): void;
  connect(): void;
}

/** Throws if the build doesn't contain the native module. */
export function loadTenjin(): Tenjin {
  return requireNativeModule<Tenjin>("InstallAttribution");
}
