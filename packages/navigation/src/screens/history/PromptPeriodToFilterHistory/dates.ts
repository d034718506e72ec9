import dayjs from "dayjs";

const SHORT = "DD.MM.YY";
const FORMATS = ["D.M.YYYY", "D.M.YY"];

export interface Period {
  from?: number;
  to?: number;
}

/** Returns the start of the typed day, or `undefined` if the text can't be read as a date. */
export function parseDate(text: string): number | undefined {
  const dotted = text.replace(/^(\d\d)(\d\d)(?=\d)/, "$1.$2.");
  return FORMATS.map((format) => dayjs(dotted, format))
    .find((date) => date.isValid())
    ?.valueOf();
}

export function formatDate(date: number | undefined): string | undefined {
  return date === undefined ? undefined : dayjs(date).format(SHORT);
}

/** Reads a period and corrects it, so that it doesn't start in the future, end before it starts or end after today. */
export function parsePeriod(texts: { from: string; to: string }, now: number): Period {
  const from = parseDate(texts.from);
  const to = parseDate(texts.to);
  const today = dayjs(now).startOf("day").valueOf();
  return {
    from: from && Math.min(from, today),
    to: to && Math.min(Math.max(to, from ?? to), now),
  };
}
