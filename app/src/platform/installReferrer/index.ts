import { type Either, wrap } from "common";
import { getInstallReferrerAsync } from "expo-application";

export class MobileNativeGooglePlayInstallReferrerProviderImpl {
  // biome-ignore lint/complexity/noUselessConstructor: all services are created with the root.
  constructor(_root: unknown) {}

  /**
   * Returns the URL parameters with which the app's store page was opened, such as
   * "utm_source=google-play&utm_medium=organic".
   */
  getInstallReferrer(): Promise<Either<string>> {
    return wrap(getInstallReferrerAsync);
  }
}
