import { createHmac } from "node:crypto";

// Without promises or WebCrypto: tests that stop the clock and those that run in jsdom sign in as well.

export type Claims = Record<string, unknown>;

function encode(value: object): string {
  return Buffer.from(JSON.stringify(value)).toString("base64url");
}

function signatureOf(content: string, secret: string): string {
  return createHmac("sha256", secret).update(content).digest("base64url");
}

/** A JSON Web Token signed with HS256. */
export function signJwt(claims: Claims, secret: string): string {
  const content = `${encode({ alg: "HS256", typ: "JWT" })}.${encode(claims)}`;
  return `${content}.${signatureOf(content, secret)}`;
}

/** What a token says, whoever signed it; nothing when the text is no token. */
export function decodeJwt(token: string): Claims | undefined {
  const [header = "", content, , ...rest] = token.split(".");
  if (content === undefined || rest.length > 0) {
    return undefined;
  }
  try {
    const [, claims] = [header, content].map((part) => JSON.parse(Buffer.from(part, "base64url").toString()));
    return typeof claims === "object" && claims !== null ? claims : undefined;
  } catch {
    return undefined;
  }
}

/** What a token says if this secret signed it. */
export function verifyJwt(token: string, secret: string): Claims | undefined {
  const end = token.lastIndexOf(".");
  const isSigned = token.slice(end + 1) === signatureOf(token.slice(0, end), secret);
  return isSigned ? decodeJwt(token) : undefined;
}
