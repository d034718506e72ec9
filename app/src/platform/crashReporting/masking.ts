import { maskSecrets } from "common";

/** Console output holds anything, and touches on the keypad tell the PIN. */
const UNSAFE_CATEGORIES = ["console", "touch"];

export function maskReport<E extends { sdkProcessingMetadata?: object; request?: { data?: unknown } }>({
  sdkProcessingMetadata,
  ...report
}: E) {
  const masked = maskSecrets(report) as Omit<E, "sdkProcessingMetadata">;
  delete masked.request?.data;
  // Never sent, and holds the whole client.
  return { ...masked, sdkProcessingMetadata } as E;
}

export function maskBreadcrumb<B extends { category?: string }>(breadcrumb: B): B | null {
  return UNSAFE_CATEGORIES.includes(breadcrumb.category ?? "") ? null : (maskSecrets(breadcrumb) as B);
}
