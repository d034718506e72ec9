import type { Icon } from "../icons";
import * as countryFlags from "./countryFlags";
import { EnFlagSvg, PtBRFlagSvg } from "./languageFlags";

/** Flags by upper-case country code. Also contains the language codes that aren't country codes. */
export const flags: Record<string, Icon | undefined> = {
  ...Object.fromEntries(Object.entries(countryFlags).map(([name, Flag]) => [name.slice(0, 2), Flag])),
  EN: EnFlagSvg,
  PT_BR: PtBRFlagSvg,
};
