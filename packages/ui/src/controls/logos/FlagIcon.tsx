import { flags } from "../../images/flags";

/** The flag of a country or a language. Its code can be in upper or lower case. */
export function FlagIcon({ code }: { code: string }) {
  const Flag = flags[code.toUpperCase()];
  return Flag ? <Flag /> : null;
}
