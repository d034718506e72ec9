import { isRecord, maskSecrets } from "common";

/** The line for crash reporting after a call that got no answer in time. */
export function createJsonRpcTimeoutErrorMessage(method: string, params?: unknown): string {
  const call = maskSecrets({ method, params });
  const shown = isRecord(call) ? call.params : undefined;
  return `JSONRPC method[${method}]: ${shown === undefined ? "" : JSON.stringify(shown)} timeout error`;
}
