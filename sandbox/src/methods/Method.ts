/*
 * Ties each JSON-RPC method name to a parameter schema and a handler whose types follow the API's
 * declarations for that name.
 */
import type { JsonRpcMethod, JsonRpcParams, JsonRpcResult, TwoFaProof } from "api";
import type { GenericSchema } from "valibot";
import type { Connection } from "../connection";
import type { Server } from "../Server";
import type { AccountState, SessionState } from "../state";
import type { ProtectedMethod, PublicMethod } from "./methodAccess";

/**
 * `Proof extends unknown` looks at each variant of the union separately. A plain `keyof` would
 * give only the members that all variants share, and a plain `Omit` below would likewise merge the
 * variants.
 */
type ProofMember = TwoFaProof extends infer Proof ? (Proof extends unknown ? keyof Proof : never) : never;
type WithoutProof<P> = P extends unknown ? Omit<P, ProofMember> : never;
type OwnParams<M extends JsonRpcMethod> = M extends ProtectedMethod
  ? WithoutProof<JsonRpcParams<M>>
  : JsonRpcParams<M>;

interface PublicCall {
  server: Server;
  connection: Connection;
}
export interface Call extends PublicCall {
  account: AccountState;
  session: SessionState;
}

interface Method<M extends JsonRpcMethod> {
  params: GenericSchema<unknown, OwnParams<M>>;
  /**
   * Handlers of public methods get no account or session, so using them there doesn't compile.
   */
  handle(call: M extends PublicMethod ? PublicCall : Call, params: OwnParams<M>): JsonRpcResult<M>;
}

export type Methods<M extends JsonRpcMethod> = { [K in M]: Method<K> };

/** Any method, without the types of its parameters and its result. Used to call methods by name. */
export interface AnyMethod {
  params: GenericSchema;
  handle(call: Partial<Call>, params: unknown): unknown;
}
