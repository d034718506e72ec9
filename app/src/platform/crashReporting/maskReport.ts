import { maskSecrets } from "common";

/**
 * Breadcrumbs of these categories are left out of crash reports. Console output may contain anything, and touches on
 * the keypad reveal the PIN.
 */
const UNSAFE_CATEGORIES = ["console", "touch"];

export function maskReport<E extends { sdkProcessingMetadata?: object; request?: { data?: unknown } }>({
  sdkProcessingMetadata,
  ...report
}: E) {
  const masked = maskSecrets(report) as Omit<E, "sdkProcessingMetadata">;
  delete masked.request?.data;
  // Don't mask `sdkProcessingMetadata`. It is never sent, and contains the SDK's whole client object.
  return { ...masked, sdkProcessingMetadata } as E;
}

export function maskBreadcrumb<B extends { category?: string }>(breadcrumb: B): B | null {
  return UNSAFE_CATEGORIES.includes(breadcrumb.category ?? "") ? null : (maskSecrets(breadcrumb) as B);
}
