import { flags } from "../../images/flags";

/** The flag of a country or a language, by its code in either case. */
export function FlagIcon({ code }: { code: string }) {
  const Flag = flags[code.toUpperCase()];
  return Flag ? <Flag /> : null;
}
