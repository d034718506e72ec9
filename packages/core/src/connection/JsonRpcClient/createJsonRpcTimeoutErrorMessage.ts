import { maskSecrets } from "common";
import { hideValues, isPersonalMethod } from "./personalMethods";

/** The line for crash reporting after a call that got no answer in time. */
export function createJsonRpcTimeoutErrorMessage(method: string, params?: unknown): string {
  const shown = isPersonalMethod(method) ? hideValues(params) : maskSecrets(params);
  return `JSONRPC method[${method}]: ${shown === undefined ? "" : JSON.stringify(shown)} timeout error`;
}
