import { isRecord } from "common";
import { isError, isResponse, type JsonRpcMessage } from "./jsonRpcMessages";

/** The error that a message from the server answers a call with. */
export function getServerError(message: JsonRpcMessage): Record<string, unknown> | undefined {
  return isResponse(message) && isError(message) && isRecord(message.error) ? message.error : undefined;
}
