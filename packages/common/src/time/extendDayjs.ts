/*
 * Adds four plugins and seven locales to the shared dayjs module, so the change reaches everything
 * that imports dayjs.
 */
import dayjs from "dayjs";
import de from "dayjs/locale/de.js";
import en from "dayjs/locale/en.js";
import es from "dayjs/locale/es.js";
import fr from "dayjs/locale/fr.js";
import it from "dayjs/locale/it.js";
import pt from "dayjs/locale/pt.js";
import ru from "dayjs/locale/ru.js";
import customParseFormat from "dayjs/plugin/customParseFormat.js";
import localizedFormat from "dayjs/plugin/localizedFormat.js";
import relativeTime from "dayjs/plugin/relativeTime.js";
import utc from "dayjs/plugin/utc.js";

export function extendDayjs(): void {
  dayjs.extend(utc);
  // `fromNow()` exists only once this plugin is added, so `extendDayjs` has to run before
  // `getFormattedTimeFromNow`.
  dayjs.extend(relativeTime);
  dayjs.extend(localizedFormat);
  dayjs.extend(customParseFormat);
  for (const locale of [de, en, es, fr, it, pt, ru]) {
    // Register the locale without switching to it.
    dayjs.locale(locale, undefined, true);
  }
}
