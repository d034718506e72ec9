/*
 * Defines the shapes of JSON-RPC 2.0 messages and the guards that narrow parsed, untrusted values
 * to them. `isRequest` and `isResponse` check unknown input first; `isSuccess` and `isError` then
 * tell responses apart by their keys alone.
 */
import { isRecord } from "common";

export type JsonRpcId = number | string | null;

/** A request without an `id` is a notification, which isn't answered. */
export interface JsonRpcRequest {
  jsonrpc: "2.0";
  method: string;
  params?: unknown;
  id?: JsonRpcId;
}

export interface JsonRpcSuccess {
  jsonrpc: "2.0";
  result: unknown;
  id: JsonRpcId;
}

export interface JsonRpcError {
  jsonrpc: "2.0";
  error: unknown;
  id: JsonRpcId;
}

export type JsonRpcResponse = JsonRpcSuccess | JsonRpcError;
export type JsonRpcMessage = JsonRpcRequest | JsonRpcResponse;

export function isRequest(value: unknown): value is JsonRpcRequest {
  return isVersion2(value) && typeof value.method === "string" && (!("id" in value) || isId(value.id));
}

export function isResponse(value: unknown): value is JsonRpcResponse {
  // A missing id is undefined and fails `isId`, whereas null passes.
  return isVersion2(value) && ("result" in value || "error" in value) && isId(value.id);
}

export function isSuccess(response: JsonRpcResponse): response is JsonRpcSuccess {
  return "result" in response;
}

export function isError(response: JsonRpcResponse): response is JsonRpcError {
  // Also true for `error: null` next to a result, in which case `isSuccess` is true as well.
  return "error" in response;
}

function isVersion2(value: unknown): value is Record<string, unknown> {
  return isRecord(value) && value.jsonrpc === "2.0";
}

function isId(value: unknown): value is JsonRpcId {
  return typeof value === "number" || typeof value === "string" || value === null;
}
