import { describe, expect, it } from "vitest";
import de from "./de.json";
import en from "./en.json";
import es from "./es.json";
import fr from "./fr.json";
import italian from "./it.json";
import notesFile from "./notes.json";
import pt from "./pt.json";
import ru from "./ru.json";

/** One line per language file. */
const tables: Record<string, Record<string, string>> = {
  de,
  en,
  es,
  fr,
  it: italian,
  pt,
  ru,
};

/** A value per language; "*" stands for every language that is not named. */
type ByLanguage<T> = Record<string, T>;

/** What the notes say in a form that can be checked; the rest is prose for the translator. */
type Note = {
  use: string;
  placeholders?: ByLanguage<string[]>;
  /** Placeholders that may stand more than once. */
  repeated?: string[];
  fixed?: ByLanguage<string>;
  /** Languages whose text is empty. */
  empty?: string[];
  /** Keys with the same text, and in which languages. */
  sameAs?: Record<string, string | string[]>;
  lineBreaks?: number;
  begins?: ByLanguage<string>;
  ends?: ByLanguage<string>;
  /** Characters that may not end the text. */
  notAtEnd?: string;
  contains?: ByLanguage<string[]>;
  /** How often a text that screens split at a mark holds this mark. */
  separators?: Record<string, ByLanguage<number>>;
};

const notes = notesFile as unknown as Record<string, Note>;

const of = <T>(values: ByLanguage<T> | undefined, language: string): T | undefined =>
  values?.[language] ?? values?.["*"];

/** Runs a check over all texts that are present and names each faulty one. */
const faults = (check: (text: string, note: Note, language: string) => unknown): string[] =>
  Object.entries(tables).flatMap(([language, table]) =>
    Object.entries(notes)
      .filter(([key, note]) => table[key] && check(table[key], note, language))
      .map(([key]) => `${language} ${key}: ${JSON.stringify(table[key])}`),
  );

describe("texts", () => {
  it.each(Object.keys(tables))("%s has every key of notes.json and no other, in order", (language) => {
    expect(Object.keys(tables[language] ?? {})).toEqual(Object.keys(notes).sort());
  });

  it("are empty only where the notes say so", () => {
    const wrong = Object.entries(tables).flatMap(([language, table]) =>
      Object.entries(notes)
        .filter(([key, note]) => (table[key] === "") !== (note.empty ?? []).includes(language))
        .map(([key]) => `${language} ${key}`),
    );
    expect(wrong).toEqual([]);
  });

  it("hold the same wording where two keys share it", () => {
    const wrong = Object.entries(tables).flatMap(([language, table]) =>
      Object.entries(notes).flatMap(([key, { sameAs = {} }]) =>
        Object.entries(sameAs)
          .filter(([, languages]) => languages === "*" || languages.includes(language))
          .filter(([other]) => table[key] !== table[other])
          .map(([other]) => `${language} ${key} differs from ${other}`),
      ),
    );
    expect(wrong).toEqual([]);
  });

  it.each<[string, (text: string, note: Note, language: string) => unknown]>([
    [
      "keep the fixed wording",
      (text, { fixed }, language) => fixed?.[language] !== undefined && text !== fixed[language],
    ],
    [
      "hold exactly their placeholders",
      (text, { placeholders, repeated = [] }, language) => {
        const found = [...text.matchAll(/\{([^{}]*)\}/g)].map(([, name]) => name ?? "");
        const once = found.filter((name, at) => !repeated.includes(name) || found.indexOf(name) === at);
        return once.sort().join() !== [...(of(placeholders, language) ?? [])].sort().join();
      },
    ],
    [
      "break lines only where planned",
      (text, { lineBreaks = 0 }) => text.split("\n").length - 1 !== lineBreaks,
    ],
    [
      "have no stray blanks",
      (text, { begins, ends }, language) =>
        / {2}/.test(text) ||
        (/^\s/.test(text) && !/^\s/.test(of(begins, language) ?? "")) ||
        (/\s$/.test(text) && !/\s$/.test(of(ends, language) ?? "")),
    ],
    ["begin as planned", (text, { begins }, language) => !text.startsWith(of(begins, language) ?? "")],
    [
      "end as planned",
      (text, { ends, notAtEnd = "" }, language) =>
        !text.endsWith(of(ends, language) ?? "") || notAtEnd.includes(text.trimEnd().slice(-1)),
    ],
    [
      "keep names, marks and links",
      (text, { contains }, language) => of(contains, language)?.some((part) => !text.includes(part)),
    ],
    [
      "can be split where screens split them",
      (text, { separators = {} }, language) =>
        Object.entries(separators).some(
          ([mark, count]) => text.split(mark).length - 1 !== of(count, language),
        ),
    ],
  ])("%s", (_, check) => {
    expect(faults(check)).toEqual([]);
  });
});
