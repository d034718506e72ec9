import { isRecord, maskSecrets } from "common";

const MASK = "***";
/** What a user tells about himself in these calls is nobody else's business. */
const PERSONAL_METHOD = /accounts\.data\.|accounts\.update|rating\.create/;

/** The line for crash reporting after a call that got no answer in time. */
export function createJsonRpcTimeoutErrorMessage(method: string, params?: unknown): string {
  const shown = PERSONAL_METHOD.test(method) ? hideValues(params) : maskSecrets(params);
  return `JSONRPC method[${method}]: ${shown === undefined ? "" : JSON.stringify(shown)} timeout error`;
}

function hideValues(params: unknown): unknown {
  return isRecord(params) ? Object.fromEntries(Object.keys(params).map((name) => [name, MASK])) : undefined;
}
