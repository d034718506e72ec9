import { type Either, wrap } from "common";
import { getInstallReferrerAsync } from "expo-application";

export class MobileNativeGooglePlayInstallReferrerProviderImpl {
  // biome-ignore lint/complexity/noUselessConstructor: built with the root, like every service.
  constructor(_root: unknown) {}

  /** What the store's page was opened with, such as "utm_source=google-play&utm_medium=organic". */
  getInstallReferrer(): Promise<Either<string>> {
    return wrap(getInstallReferrerAsync);
  }
}
