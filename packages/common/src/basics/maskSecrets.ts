import { isRecord } from "./errors";
import { decodePercentEncoding } from "./query";

const MASK = "***";
/**
 * Finding the end of a malformed JSON object is slow, because it scans all of the remaining text. After this many
 * malformed objects, mask the rest of the text with regular expressions only.
 */
const MAX_BROKEN_OBJECTS = 100;
const NAMES =
  "pin|old_?pin|secret|code_?2fa|code_?verifier|biometry_?signature|server_?signature|payload|file_?data|(?:delete_?)?files|(?:tg)?auth_?result|e_?mail|telegram_?(?:uid|username)";
const SECRET_NAME = new RegExp(`^(?:${NAMES}|.*token)$`, "is");
/**
 * A member called `code` only contains a one-time code if the same object also has one of these members. Otherwise it's
 * harmless, such as the code of an error.
 */
const COMPANION_OF_CODE = /^(?:multi_?factor_?token|utc_?2fa)$/i;
const COMPANION_IN_TEXT = /multi_?factor_?token|utc_?2fa|oauthredirect/i;
/** Types of records and events that contain the user's personal data. */
const ABOUT_USER = ["personal", "address", "account_info"];
/** Calls that contain the user's personal data. */
const PERSONAL_METHOD = /accounts\.data\.|accounts\.update|rating\.create/;

/**
 * Matches `"token":"abc"`, even if the quotation marks are escaped once or several times, or if the end of the value is
 * missing.
 */
const createMemberPattern = (names: string) =>
  new RegExp(
    `(?<!\\\\)(\\\\*)"(${names}|[^"\\\\]*token)\\1"\\s*:\\s*(?:\\1".*?(?:(?<!\\\\)\\1"|$)|[^\\s,}\\]"\\\\]+)`,
    "gis",
  );
/** Matches `token=abc`. */
const createPairPattern = (names: string) =>
  new RegExp(`(?<![\\w%.-])(${names}|[\\w%.-]*token)=[^\\s&#"'<>\\\\]*`, "gi");

const MEMBER = createMemberPattern(NAMES);
const MEMBER_OR_CODE = createMemberPattern(`${NAMES}|code`);
/**
 * In links to these screens of the app, the parameters `c` and `s` contain the secret key of an authenticator app. In
 * links to other screens, they are harmless.
 */
const PATH_WITH_KEY = /(?:enable2fa|2faSecret|security)\/?\?/;
const KEY_IN_PATH = /([?&][cs])=[^&#]*/g;

const PAIR = createPairPattern(NAMES);
const PAIR_OR_CODE = createPairPattern(`${NAMES}|code`);

/** Returns a copy that is safe to log, without secrets and personal data. */
export function maskSecrets(value: unknown): unknown {
  return maskValue(value, new Map());
}

/** Masks secrets anywhere in a text, both in JSON and in pairs such as `token=abc`. */
export function maskSecretsInText(text: string): string {
  const objectStart = /\{\s*["}]/g;
  let masked = "";
  let rest = 0;
  let broken = 0;
  for (
    let match = objectStart.exec(text);
    match && broken < MAX_BROKEN_OBJECTS;
    match = objectStart.exec(text)
  ) {
    const start = match.index;
    const end = findObjectEnd(text, start);
    const json = text.slice(start, end);
    const object = end === undefined ? undefined : parseObject(json);
    if (end === undefined || object === undefined) {
      broken += 1;
      objectStart.lastIndex = start + 1;
    } else {
      masked += maskLooseText(text.slice(rest, start));
      masked += JSON.stringify(maskSecrets(object), undefined, json.includes("\n") ? 2 : undefined);
      rest = end;
      objectStart.lastIndex = end;
    }
  }
  return masked + maskLooseText(text.slice(rest));
}

function maskValue(value: unknown, copies: Map<object, unknown>): unknown {
  if (typeof value === "string") {
    return maskSecretsInText(value);
  }
  if (typeof value !== "object" || value === null) {
    return value;
  }
  if (copies.has(value)) {
    return copies.get(value);
  }
  copies.set(value, "[circular]");
  const copy = Array.isArray(value)
    ? value.map((item) => maskValue(item, copies))
    : maskMembers(value, copies);
  copies.set(value, copy);
  return copy;
}

function maskMembers(value: object, copies: Map<object, unknown>): unknown {
  if ("toJSON" in value && typeof value.toJSON === "function") {
    return maskValue(value.toJSON(), copies);
  }
  const members = Object.entries(value);
  if (value instanceof Error) {
    members.unshift(["name", value.name], ["message", value.message], ["cause", value.cause]);
  }
  const hasOneTimeCode = members.some(([name]) => COMPANION_OF_CODE.test(name));
  // Only mask `filename` if the object also contains the file itself. In crash reports, `filename` shows where the
  // error occurred.
  const hasFile = "filedata" in value;
  const isAboutUser = members.some(([name, member]) => name === "type" && ABOUT_USER.includes(member));
  const isPersonalCall = members.some(([name, member]) => name === "method" && PERSONAL_METHOD.test(member));
  return Object.fromEntries(
    members.map(([name, member]) => {
      const isSecret =
        SECRET_NAME.test(name) ||
        (hasOneTimeCode && name === "code") ||
        (hasFile && name === "filename") ||
        ("email" in value && name === "name") ||
        (isAboutUser && name === "data");
      if (isPersonalCall && name === "params" && isRecord(member)) {
        return [name, maskAll(member)];
      }
      return [name, isSecret && member !== undefined ? MASK : maskValue(member, copies)];
    }),
  );
}

/** Masks all values, but keeps the names of the members to show which values were sent. */
function maskAll(value: object): Record<string, string> {
  return Object.fromEntries(Object.keys(value).map((name) => [name, MASK]));
}

function findObjectEnd(text: string, start: number): number | undefined {
  let depth = 0;
  let isInString = false;
  for (let index = start; index < text.length; index += 1) {
    const character = text[index];
    if (isInString) {
      if (character === "\\") {
        index += 1;
      } else if (character === '"') {
        isInString = false;
      }
    } else if (character === '"') {
      isInString = true;
    } else if (character === "{") {
      depth += 1;
    } else if (character === "}") {
      depth -= 1;
      if (depth === 0) {
        return index + 1;
      }
    }
  }
  return undefined;
}

function parseObject(json: string): Record<string, unknown> | undefined {
  try {
    const value: unknown = JSON.parse(json);
    return isRecord(value) ? value : undefined;
  } catch {
    return undefined;
  }
}

/** Masks secrets in text that isn't valid JSON, such as truncated or escaped JSON. */
function maskLooseText(text: string): string {
  return text
    .replace(
      COMPANION_IN_TEXT.test(text) ? MEMBER_OR_CODE : MEMBER,
      (_member, escaping: string, name: string) =>
        `${escaping}"${name}${escaping}":${escaping}"${MASK}${escaping}"`,
    )
    .replace(/[^\s"'<>\\]+/g, (word) => (/[=%]/.test(word) ? maskPairs(word) : word));
}

function maskPairs(pairs: string): string {
  return (PATH_WITH_KEY.test(pairs) ? pairs.replace(KEY_IN_PATH, `$1=${MASK}`) : pairs)
    .replace(COMPANION_IN_TEXT.test(pairs) ? PAIR_OR_CODE : PAIR, `$1=${MASK}`)
    .replace(/[^&?#=]+/g, (encoded) => {
      const text = encoded.includes("%") ? decodePercentEncoding(encoded) : encoded;
      const masked = text === encoded ? text : maskSecretsInText(text);
      return masked === text ? encoded : encodeURIComponent(masked);
    });
}
