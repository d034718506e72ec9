const MASK = "***";
/** Credentials, and the contents of identity documents. */
const SECRETS = "\\w*token|(?:old_?)?pin|secret|code_2fa|payload|\\w*signature|filedata";

const SECRET = new RegExp(`^(?:${SECRETS})$`, "i");
/** Matches `"token":"abc"`, even if the quotation marks are escaped. */
const MEMBER = new RegExp(
  `((\\\\*")(?:${SECRETS})\\2\\s*:\\s*)(?:\\2.*?(?:(?<!\\\\)\\2|$)|[^\\s,[\\]{}]+)`,
  "gis",
);
/** Matches `token=abc`. */
const PAIR = new RegExp(`\\b(${SECRETS})=[^\\s&#"]*`, "gi");

/**
 * Matches `"code":"123456"`, even if the quotation marks are escaped. Only matches six digits, because errors and
 * currencies have a `code`, too.
 */
const ONE_TIME_CODE = /("code\\*"\s*:\s*\\*")\d{6}(?=\\*")/g;

/** Returns a copy that is safe to log. */
export function maskSecrets(value: unknown): unknown {
  const json = JSON.stringify(value, (name, member) => {
    if (member !== undefined && SECRET.test(name)) {
      return MASK;
    }
    return typeof member === "string" ? maskSecretsInText(member) : member;
  });
  return json === undefined ? undefined : JSON.parse(json.replace(ONE_TIME_CODE, `$1${MASK}`));
}

/** Masks secrets anywhere in a text, both in JSON and in pairs such as `token=abc`. */
export function maskSecretsInText(text: string): string {
  return text
    .replace(MEMBER, `$1$2${MASK}$2`)
    .replace(PAIR, `$1=${MASK}`)
    .replace(ONE_TIME_CODE, `$1${MASK}`);
}
