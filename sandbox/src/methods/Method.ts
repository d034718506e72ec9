import type { JsonRpcMethod, JsonRpcParams, JsonRpcResult, TotpActionType, TwoFaProof } from "api";
import type { GenericSchema } from "valibot";
import type { Connection } from "../connection";
import type { Server } from "../Server";
import type { AccountState, SessionState } from "../state";

/** Answered before the socket is signed in. */
export type OpenMethod =
  "accounts.auth" | "ads.get" | "blockchain_network.list" | "config.exchange" | "events.create" | "error";

/** Methods that take a one-time code or a biometric signature besides their own parameters. */
export type ProtectedMethod = {
  [M in JsonRpcMethod]: Extract<JsonRpcParams<M>, { biometry_signature: string }> extends never ? never : M;
}[JsonRpcMethod];

type ProofMember = TwoFaProof extends infer Proof ? (Proof extends unknown ? keyof Proof : never) : never;
type WithoutProof<P> = P extends unknown ? Omit<P, ProofMember> : never;
type OwnParams<M extends JsonRpcMethod> = M extends ProtectedMethod
  ? WithoutProof<JsonRpcParams<M>>
  : JsonRpcParams<M>;

export interface OpenCall {
  server: Server;
  connection: Connection;
}
export interface Call extends OpenCall {
  account: AccountState;
  session: SessionState;
}

type Method<M extends JsonRpcMethod> = {
  params: GenericSchema<unknown, OwnParams<M>>;
  handle(
    call: M extends OpenMethod ? OpenCall : Call,
    params: OwnParams<M>,
  ): JsonRpcResult<M> | Promise<JsonRpcResult<M>>;
} & (M extends ProtectedMethod ? { protects: TotpActionType } : unknown);

export type Methods<M extends JsonRpcMethod> = { [K in M]: Method<K> };

/** Any method, for the one place that calls them by name. */
export interface AnyMethod {
  params: GenericSchema;
  protects?: TotpActionType;
  handle(call: Partial<Call>, params: unknown): unknown;
}
