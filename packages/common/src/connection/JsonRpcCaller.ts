import type { JsonRpcMethod, JsonRpcParams, JsonRpcResult } from "api";
import type { Either } from "../basics";

export interface CallOptions {
  signal?: AbortSignal;
  /** Milliseconds. Overrides the default timeout. */
  timeout?: number;
}

/** Calls a method of the server. Never rejects. */
export interface JsonRpcCaller {
  call<M extends JsonRpcMethod>(
    method: M,
    ...args: undefined extends JsonRpcParams<M>
      ? [params?: undefined, options?: CallOptions]
      : [params: JsonRpcParams<M>, options?: CallOptions]
  ): Promise<Either<JsonRpcResult<M>>>;
}
