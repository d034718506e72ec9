import { maskSecretsInText } from "common";

/** Describes a call that has timed out, for the crash reports. */
export function createJsonRpcTimeoutErrorMessage(method: string, params?: unknown): string {
  return `JSONRPC method[${method}]: ${maskSecretsInText(JSON.stringify(params) ?? "")} timeout error`;
}
