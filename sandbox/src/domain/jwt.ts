import { createHmac } from "node:crypto";

// Use neither promises nor WebCrypto here, so that tests can sign in even if they stop the clock or run in jsdom.

export type Claims = Record<string, unknown>;

function encode(value: object): string {
  return Buffer.from(JSON.stringify(value)).toString("base64url");
}

function signatureOf(content: string, secret: string): string {
  return createHmac("sha256", secret).update(content).digest("base64url");
}

/** Creates a JSON Web Token that is signed with HS256. */
export function signJwt(claims: Claims, secret: string): string {
  const content = `${encode({ alg: "HS256", typ: "JWT" })}.${encode(claims)}`;
  return `${content}.${signatureOf(content, secret)}`;
}

/** Returns the contents of a token, regardless of who signed it. Returns `undefined` if the text isn't a token. */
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

/** Returns the contents of a token if it was signed with this secret. */
export function verifyJwt(token: string, secret: string): Claims | undefined {
  const end = token.lastIndexOf(".");
  const isSigned = token.slice(end + 1) === signatureOf(token.slice(0, end), secret);
  return isSigned ? decodeJwt(token) : undefined;
}
