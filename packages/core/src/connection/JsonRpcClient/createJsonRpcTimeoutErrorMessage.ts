import { isRecord, maskSecrets } from "common";

/** Describes a call that has timed out, for the crash reports. */
export function createJsonRpcTimeoutErrorMessage(method: string, params?: unknown): string {
  const call = maskSecrets({ method, params });
  const shown = isRecord(call) ? call.params : undefined;
  return `JSONRPC method[${method}]: ${shown === undefined ? "" : JSON.stringify(shown)} timeout error`;
}
