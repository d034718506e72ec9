import type { Icon } from "../icons";
import * as countryFlags from "./countryFlags";
import { EnFlagSvg, PtBRFlagSvg } from "./languageFlags";

/** Flags by upper-case country code, and by the codes of the languages that don't match a country. */
export const flags: Record<string, Icon | undefined> = {
  ...Object.fromEntries(Object.entries(countryFlags).map(([name, Flag]) => [name.slice(0, 2), Flag])),
  EN: EnFlagSvg,
  PT_BR: PtBRFlagSvg,
};
