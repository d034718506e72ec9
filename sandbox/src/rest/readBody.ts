/*
 * Parses a request's JSON body and checks it against a valibot schema, so a handler either gets
 * typed output or the request fails with InvalidParams.
 */
import { RestErrorCode } from "api";
import type { HonoRequest } from "hono";
import { type GenericSchema, type InferOutput, safeParse } from "valibot";
import { RestError } from "../domain/ApiError";

export async function readBody<S extends GenericSchema>(
  request: HonoRequest,
  schema: S,
): Promise<InferOutput<S>> {
  let body: unknown;
  try {
    body = await request.json();
  } catch {
    throw new RestError(RestErrorCode.InvalidParams, "The body isn't valid JSON");
  }
  const result = safeParse(schema, body);
  if (!result.success) {
    // Reports the first issue only. The keys `a` and `b` give `a.b: ...`, and an issue without a
    // path is put down to `body`.
    const [issue] = result.issues;
    const path = issue.path?.map(({ key }) => String(key)).join(".") ?? "body";
    throw new RestError(RestErrorCode.InvalidParams, `${path}: ${issue.message}`);
  }
  return result.output;
}
