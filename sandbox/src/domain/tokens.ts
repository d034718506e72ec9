import type { DirectAnswer } from "api";
import { jwtVerify, SignJWT } from "jose";
import type { Server } from "../Server";
import type { AccountState, SessionState } from "../state";

export type SignInStep = "pin" | "two_fa";
export type Token =
  | { kind: "multi_factor"; step: SignInStep; account: AccountState }
  | { kind: "access" | "refresh"; account: AccountState; session: SessionState };
export type TokenProblem = "invalid" | "expired";

function secretKey(server: Server): Uint8Array {
  return Buffer.from(server.state.keys.tokenSecret, "base64");
}

function issue(
  server: Server,
  account: AccountState,
  claims: { typ: string; step?: SignInStep; sid?: string },
  life: number,
) {
  const now = server.time.clock.now();
  return new SignJWT(claims)
    .setProtectedHeader({ alg: "HS256", typ: "JWT" })
    .setSubject(account.profile.id)
    .setJti(server.random.id())
    .setIssuedAt(Math.floor(now / 1000))
    .setExpirationTime(Math.floor((now + life) / 1000))
    .sign(secretKey(server));
}

export function issueMultiFactorToken(server: Server, account: AccountState, step: SignInStep) {
  return issue(server, account, { typ: "multi_factor", step }, server.numbers.multiFactorTokenLife);
}

export async function issueSessionTokens(
  server: Server,
  account: AccountState,
  session: SessionState,
): Promise<DirectAnswer> {
  const { accessTokenLife, refreshTokenLife } = server.numbers;
  const sid = session.id;
  return {
    access_token: await issue(server, account, { typ: "access", sid }, accessTokenLife),
    refresh_token: await issue(server, account, { typ: "refresh", sid }, refreshTokenLife),
  };
}

/** Reads a token of this server whose account and session still exist. */
export async function readToken(server: Server, text: string): Promise<Token | TokenProblem> {
  let claims: Record<string, unknown>;
  try {
    // A token of an ended session is invalid, expired or not: the expiry is looked at last.
    const options = { algorithms: ["HS256"], currentDate: new Date(0) };
    claims = (await jwtVerify(text, secretKey(server), options)).payload;
  } catch {
    return "invalid";
  }
  const { sub, typ, step, sid, exp } = claims;
  const account = server.state.accounts.get(String(sub));
  if (!account) {
    return "invalid";
  }
  const isExpired = server.time.clock.now() > Number(exp) * 1000;
  if (typ === "multi_factor" && (step === "pin" || step === "two_fa")) {
    return isExpired ? "expired" : { kind: typ, step, account };
  }
  const session = account.sessions.find(({ id, status }) => id === sid && status === "active");
  if (!session || (typ !== "access" && typ !== "refresh")) {
    return "invalid";
  }
  return isExpired ? "expired" : { kind: typ, account, session };
}

/** What Google or Apple would hand to the app. */
export function issueIdToken(server: Server, identity: string): Promise<string> {
  const name = identity.toLowerCase().replace(/[^a-z0-9]+/g, ".");
  const email = identity.includes("@") ? identity : `${name}@example.com`;
  const seconds = Math.floor(server.time.clock.now() / 1000);
  return new SignJWT({ email, name: identity })
    .setProtectedHeader({ alg: "HS256", typ: "JWT" })
    .setSubject(identity)
    .setIssuedAt(seconds)
    .setExpirationTime(seconds + 3600)
    .sign(secretKey(server));
}
