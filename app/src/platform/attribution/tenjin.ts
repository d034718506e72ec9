import { requireNativeModule } from "expo";

/** `modules/install-attribution`. */
export interface Tenjin {
  initialize(apiKey: string): void;
  setCustomerUserId(userId: string): void;
  connect(): void;
}

/** Throws in a build that lacks the module. */
export function loadTenjin(): Tenjin {
  return requireNativeModule<Tenjin>("InstallAttribution");
}
