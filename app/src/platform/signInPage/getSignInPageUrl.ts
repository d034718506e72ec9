/*
 * Builds the address of the server's sign-in page.
 */
import type { EnvironmentValues } from "common";

export interface SignInPageRoot {
  readonly configuration: { readonly values: Pick<EnvironmentValues, "tovrinWalletRestApiUrl"> };
}

export function getSignInPageUrl({ configuration }: SignInPageRoot, provider: "google" | "apple"): string {
  // The configured URL must end with a slash, because none is added here.
  return `${configuration.values.tovrinWalletRestApiUrl}sign-in/${provider}`;
}
