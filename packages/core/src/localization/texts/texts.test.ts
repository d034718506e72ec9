import { describe, expect, it } from "vitest";
import de from "./de.json";
import en from "./en.json";
import es from "./es.json";
import fr from "./fr.json";
import italian from "./it.json";
import notesFile from "./notes.json";
import pt from "./pt.json";
import ru from "./ru.json";

const tables: Record<string, Record<string, string>> = {
  de,
  en,
  es,
  fr,
  it: italian,
  pt,
  ru,
};

/** One value per language. "*" stands for all languages that aren't listed. */
type ByLanguage<T> = Record<string, T>;

/** A text's notes for translators. The tests check everything that is listed here, except `use`. */
type Note = {
  use: string;
  placeholders?: ByLanguage<string[]>;
  /** Placeholders that may occur more than once. */
  repeated?: string[];
  fixed?: ByLanguage<string>;
  /** Languages in which the text is empty. */
  empty?: string[];
  /** The keys of texts that are identical to this one, and the languages in which they are identical. */
  sameAs?: Record<string, string | string[]>;
  lineBreaks?: number;
  begins?: ByLanguage<string>;
  ends?: ByLanguage<string>;
  /** Characters that the text must not end with. */
  notAtEnd?: string;
  contains?: ByLanguage<string[]>;
  /** The separators at which a screen splits the text, and how often each of them occurs. */
  separators?: Record<string, ByLanguage<number>>;
};

const notes = notesFile as unknown as Record<string, Note>;

const of = <T>(values: ByLanguage<T> | undefined, language: string): T | undefined =>
  values?.[language] ?? values?.["*"];

/** Lists all texts for which `check` finds a fault. Skips empty texts. */
const faults = (check: (text: string, note: Note, language: string) => unknown): string[] =>
  Object.entries(tables).flatMap(([language, table]) =>
    Object.entries(notes)
      .filter(([key, note]) => table[key] && check(table[key], note, language))
      .map(([key]) => `${language} ${key}: ${JSON.stringify(table[key])}`),
  );

describe("texts", () => {
  it.each(Object.keys(tables))(
    "have exactly the keys of notes.json in the language %s, in alphabetical order",
    (language) => {
      expect(Object.keys(tables[language] ?? {})).toEqual(Object.keys(notes).sort());
    },
  );

  it("are only empty if notes.json says so", () => {
    const wrong = Object.entries(tables).flatMap(([language, table]) =>
      Object.entries(notes)
        .filter(([key, note]) => (table[key] === "") !== (note.empty ?? []).includes(language))
        .map(([key]) => `${language} ${key}`),
    );
    expect(wrong).toEqual([]);
  });

  it("are identical if notes.json says that two keys share a text", () => {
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
      "have the exact wording that notes.json requires",
      (text, { fixed }, language) => fixed?.[language] !== undefined && text !== fixed[language],
    ],
    [
      "contain exactly the placeholders that notes.json lists",
      (text, { placeholders, repeated = [] }, language) => {
        const found = [...text.matchAll(/\{([^{}]*)\}/g)].map(([, name]) => name ?? "");
        const once = found.filter((name, at) => !repeated.includes(name) || found.indexOf(name) === at);
        return once.sort().join() !== [...(of(placeholders, language) ?? [])].sort().join();
      },
    ],
    [
      "have as many line breaks as notes.json says",
      (text, { lineBreaks = 0 }) => text.split("\n").length - 1 !== lineBreaks,
    ],
    [
      "have no extra spaces",
      (text, { begins, ends }, language) =>
        / {2}/.test(text) ||
        (/^\s/.test(text) && !/^\s/.test(of(begins, language) ?? "")) ||
        (/\s$/.test(text) && !/\s$/.test(of(ends, language) ?? "")),
    ],
    [
      "begin as notes.json says",
      (text, { begins }, language) => !text.startsWith(of(begins, language) ?? ""),
    ],
    [
      "end as notes.json says",
      (text, { ends, notAtEnd = "" }, language) =>
        !text.endsWith(of(ends, language) ?? "") || notAtEnd.includes(text.trimEnd().slice(-1)),
    ],
    [
      "contain the names, marks and links that notes.json lists",
      (text, { contains }, language) => of(contains, language)?.some((part) => !text.includes(part)),
    ],
    [
      "contain the separators at which screens split them",
      (text, { separators = {} }, language) =>
        Object.entries(separators).some(
          ([mark, count]) => text.split(mark).length - 1 !== of(count, language),
        ),
    ],
  ])("%s", (_, check) => {
    expect(faults(check)).toEqual([]);
  });
});
