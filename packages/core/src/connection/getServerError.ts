import { isRecord } from "common";
import { isError, isResponse, type JsonRpcMessage } from "./jsonRpcMessages";

/** Returns the server's error if the message is the answer to a failed call. */
export function getServerError(message: JsonRpcMessage): Record<string, unknown> | undefined {
  return isResponse(message) && isError(message) && isRecord(message.error) ? message.error : undefined;
}
