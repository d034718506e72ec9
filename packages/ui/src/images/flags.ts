import type { Icon } from "../icons";
import * as countryFlags from "./countryFlags";
import { EnFlagSvg, PtBRFlagSvg } from "./languageFlags";

/** The flags by upper-case country code. Two languages have flags of their own, with the language code as the key. */
export const flags: Record<string, Icon | undefined> = {
  ...Object.fromEntries(Object.entries(countryFlags).map(([name, Flag]) => [name.slice(0, 2), Flag])),
  EN: EnFlagSvg,
  PT_BR: PtBRFlagSvg,
};
