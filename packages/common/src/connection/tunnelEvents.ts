/*
 * Defines the events that a tunnel reports. The unique symbols serve as keys of `TunnelEvents`,
 * which ties each event to its arguments: a `Message` for traffic, or an `ErrorObject` for a
 * failure in either direction.
 */
import type { ErrorObject } from "../basics";

export const TUNNEL_INCOMING_MESSAGE: unique symbol = Symbol("TUNNEL_INCOMING_MESSAGE");
export const TUNNEL_INCOMING_ERROR: unique symbol = Symbol("TUNNEL_INCOMING_ERROR");
export const TUNNEL_OUTGOING_MESSAGE: unique symbol = Symbol("TUNNEL_OUTGOING_MESSAGE");
export const TUNNEL_OUTGOING_ERROR: unique symbol = Symbol("TUNNEL_OUTGOING_ERROR");

export type TunnelEvents<Message> = {
  [TUNNEL_INCOMING_MESSAGE]: [message: Message];
  [TUNNEL_INCOMING_ERROR]: [error: ErrorObject];
  [TUNNEL_OUTGOING_MESSAGE]: [message: Message];
  [TUNNEL_OUTGOING_ERROR]: [error: ErrorObject];
};
