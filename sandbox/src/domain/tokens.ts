import type { DirectAnswer } from "api";
import type { Server } from "../Server";
import type { AccountState, SessionState } from "../state";
import { type Claims, signJwt, verifyJwt } from "./jwt";

const ID_TOKEN_LIFE = 3600 * 1000;

export type SignInStep = "pin" | "two_fa";
export type Token =
  | { kind: "multi_factor"; step: SignInStep; account: AccountState }
  | { kind: "access" | "refresh"; account: AccountState; session: SessionState };
type TokenProblem = "invalid" | "expired";

/**
 * Tokens expire according to the real time, even if the server's clock is ahead, because the app also checks when they
 * expire.
 */
function issue(server: Server, claims: Claims, life: number): string {
  const now = server.time.clock.now();
  const times = { iat: Math.floor(now / 1000), exp: Math.floor((now + life) / 1000) };
  return signJwt({ ...claims, ...times, jti: server.random.id() }, server.state.keys.tokenSecret);
}

export function issueMultiFactorToken(server: Server, account: AccountState, step: SignInStep): string {
  const claims = { sub: account.profile.id, typ: "multi_factor", step };
  return issue(server, claims, server.numbers.multiFactorTokenLife);
}

export function issueSessionTokens(
  server: Server,
  account: AccountState,
  session: SessionState,
): DirectAnswer {
  const { accessTokenLife, refreshTokenLife } = server.numbers;
  const claims = { sub: account.profile.id, sid: session.id };
  return {
    access_token: issue(server, { ...claims, typ: "access" }, accessTokenLife),
    refresh_token: issue(server, { ...claims, typ: "refresh" }, refreshTokenLife),
  };
}

/** Creates the token that Google or Apple would return to the app. */
export function issueIdToken(server: Server, identity: string): string {
  const name = identity.toLowerCase().replace(/[^a-z0-9]+/g, ".");
  const email = identity.includes("@") ? identity : `${name}@example.com`;
  return issue(server, { sub: identity, email, name: identity }, ID_TOKEN_LIFE);
}

/**
 * Reads a token that this server has issued. A token is invalid if its account has been deleted or its session has
 * ended.
 */
export function verifyToken(server: Server, text: string): Token | TokenProblem {
  const { sub, typ, step, sid, exp } = verifyJwt(text, server.state.keys.tokenSecret) ?? {};
  const account = server.state.accounts.get(String(sub));
  if (!account) {
    return "invalid";
  }
  const isExpired = server.time.clock.now() > Number(exp) * 1000;
  if (typ === "multi_factor" && (step === "pin" || step === "two_fa")) {
    return isExpired ? "expired" : { kind: typ, step, account };
  }
  // Report the token of an ended session as invalid, even if it has also expired.
  const session = account.sessions.find(({ id, status }) => id === sid && status === "active");
  if (!session || (typ !== "access" && typ !== "refresh")) {
    return "invalid";
  }
  return isExpired ? "expired" : { kind: typ, account, session };
}
