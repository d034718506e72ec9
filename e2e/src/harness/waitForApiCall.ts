import type { JsonRpcMethod } from "api";
import type { Sandbox } from "sandbox";
import { expect } from "vitest";

/** Waits until the app has called the method. */
export async function waitForApiCall({ control }: Sandbox, method: JsonRpcMethod): Promise<void> {
  await expect.poll(() => control.calls(method).length).toBeGreaterThan(0);
}
