/*
 * Checks that secrets are masked in the different places of a report: JSON within a message, URLs,
 * nested fields and the body of the request.
 */
import { expect, it } from "vitest";
import { maskBreadcrumb, maskReport } from "./maskReport";

it("removes secrets from crash reports and their breadcrumbs", () => {
  // The client contains itself, so `JSON.stringify` would throw on it. That is why it is split off
  // before the search for "LEAK".
  const client: { self?: unknown } = {};
  client.self = client;
  const report = maskReport({
    message: 'refresh failed: {"token":"LEAK"}',
    exception: { values: [{ type: "Error", value: "wss://host/?access_token=LEAK" }] },
    extra: { credentials: { refreshToken: "LEAK" }, pin: "LEAK" },
    request: { url: "https://host/api/v1/reports?token=LEAK&account_id=7", data: "LEAK" },
    sdkProcessingMetadata: client,
  });
  expect(report.sdkProcessingMetadata).toBe(client);
  const { sdkProcessingMetadata, ...sent } = report;
  expect(JSON.stringify(sent)).not.toContain("LEAK");
  // The body is gone, and in the URL only the token's value is replaced. The harmless `account_id`
  // stays readable.
  expect(sent.request).toEqual({ url: "https://host/api/v1/reports?token=***&account_id=7" });

  expect(maskBreadcrumb({ category: "fetch", data: { url: "https://host/?token=LEAK" } })).toEqual({
    category: "fetch",
    data: { url: "https://host/?token=***" },
  });
  expect(maskBreadcrumb({ category: "console", message: "LEAK" })).toBeNull();
  expect(maskBreadcrumb({ category: "touch", message: "Key 4" })).toBeNull();
});
