/*
 * Covers the choice of the language, the lookup and filling of texts, the plural forms and the
 * country lists. The first group mostly works with whole app roots, whose first language depends
 * on what `speak` has set before. The other groups mostly call the provider directly. Loaded texts
 * and countries are kept in maps that all tests here share, so a test that puts in a table of its
 * own has to remove it again.
 */
import { provideDeviceFeatures } from "common";
import { autorun, when } from "mobx";
import { describe, expect, it } from "vitest";
import { createTestRoot } from "../testing";
import {
  AVAILABLE_LANGUAGE_CODES,
  COUNTRIES_SETS,
  isLanguage,
  LanguageTranslationBridgeImpl,
  loadLanguage,
  TRANSLATION_SETS,
  TranslationProviderImpl,
} from ".";
import fixed from "./countries/codes.json";

/**
 * Sets the device's languages, the most preferred one first. A running app doesn't notice this
 * until `returnToApp` makes it compare the lists.
 */
function speak(...languageCodes: string[]): void {
  provideDeviceFeatures({
    locales: () => languageCodes.map((languageCode) => ({ languageCode, languageTag: languageCode })),
  });
}

describe("the current language", () => {
  it("follows the device's language until the user chooses one", async () => {
    speak("de", "fr");
    const { root, leave, returnToApp } = await createTestRoot();
    const { strings, templates } = root.translation;
    const shown: string[] = [];
    // Runs at once and again after each change of language, because reading `strings.yes` reads
    // the observable language code.
    const stop = autorun(() => shown.push(strings.yes));
    const announced: string[] = [];
    root.systemLocaleProvider.locales.listen(([first]) => announced.push(first?.languageCode ?? ""));
    leave();
    // Only the first language counts. The app doesn't support "uk", so it switches to English,
    // even though "de" comes next.
    speak("uk", "de");
    returnToApp();
    // The list is the same as at the first return, so "uk" must be announced only once.
    returnToApp();
    await when(() => root.userPreferenceState.languageCode === "en");
    expect(root.systemLanguageProvider.getLanguage()).toBe("en");
    // Taken while the app is in English, but called when it is in French: a template looks up the
    // language at each call.
    const greet = templates["wallet.added"];

    root.userPreferenceState.setLanguageCode("ru");
    // Replaces the request for "ru" before its texts are shown, so no Russian text may appear in
    // `shown`.
    root.userPreferenceState.setLanguageCode("fr");
    await when(() => root.userPreferenceState.languageCode === "fr");
    // Still announced, but the user's choice takes precedence and the app stays in French.
    speak("it");
    returnToApp();
    expect(shown).toEqual(["Ja", "Yes", "Oui"]);
    expect(announced).toEqual(["uk", "it"]);
    expect(greet({ currency: "BTC" })).toBe(
      TRANSLATION_SETS.get("fr")?.["wallet.added"].replace("{currency}", "BTC"),
    );
    stop();
  });

  it("is restored after a restart if the user has chosen it", async () => {
    speak("de");
    const { root, restart } = await createTestRoot();
    root.userPreferenceState.setLanguageCode("pt");
    await when(() => root.userPreferenceState.languageCode === "pt");
    // The device still reports "de", so "pt" can only come from the stored choice.
    expect((await restart()).root.userPreferenceState.languageCode).toBe("pt");
  });

  it("is English if the device doesn't report any language", async () => {
    speak();
    const { root } = await createTestRoot();
    expect([root.userPreferenceState.languageCode, root.systemLanguageProvider.getLanguage()]).toEqual([
      "en",
      "en",
    ]);
  });

  it("is the requested language if the app supports it, or else a fallback, or else English", () => {
    const bridge = new LanguageTranslationBridgeImpl();
    // The comparison is case-sensitive: "PT" isn't supported and ends in English.
    expect([
      bridge.pickClosestLanguage("pt"),
      bridge.pickClosestLanguage("PT"),
      bridge.pickClosestLanguage("uk", () => "ru"),
      bridge.pickClosestLanguage("uk", () => undefined),
    ]).toEqual(["pt", "en", "ru", "en"]);
  });
});

describe("texts", () => {
  it("are only found by their exact keys", async () => {
    await loadLanguage("de");
    const provider = new TranslationProviderImpl();
    expect(provider.getTranslation("de", "yes")).toBe("Ja");
    expect(provider.getTranslation("de", "secureSettingsScreen.passkey.info")).toBe("");
    // "constructor" and "toString" exist on every plain object, so a lookup without
    // `Object.hasOwn` would find them.
    for (const key of ["Yes", "constructor", "toString", "", undefined]) {
      expect(provider.getTranslation("de", key)).toBeUndefined();
    }
  });

  // Inserted values are neither scanned for placeholders again nor read as replacement patterns
  // such as "$&". Zero is printed, while `undefined` gives no text. A name needs at least one
  // character, can't span lines and starts after the first open brace, so "{ {a}" asks for " {a".
  it.each([
    ["{currency} added", { currency: "$& {currency}" }, "$& {currency} added"],
    ["{a}{b}{c}", { a: 0, b: "", c: undefined }, "0"],
    ["{} {a} { b\n{a}", { a: 1 }, "{} 1 { b\n1"],
    ["{ {a}", { " {a": "x" }, "x"],
  ])("have their placeholders replaced: %j with %j becomes %j", (template, values, text) => {
    TRANSLATION_SETS.set("it", { yes: template } as never);
    expect(new TranslationProviderImpl().executeTemplate("it", "yes", values)).toBe(text);
    // `loadLanguage` skips languages that are in this map, so the Italian texts and countries
    // would otherwise never be loaded for the later tests.
    TRANSLATION_SETS.delete("it");
  });

  it("use the plural form that matches the number", async () => {
    const { root } = await createTestRoot();
    const translationKeys = {
      one: "error.addressNotAllowed_one",
      few: "error.addressNotAllowed_few",
      many: "error.addressNotAllowed_many",
      other: "error.addressNotAllowed_other",
    } as const;
    const getForm = (count: number) =>
      root.localization.getPluralKey({ count, translationKeys }).replace(/.*_/, "");
    // For example, 22 ends in 2 and gives `few`, but 12 and 111 count as teens and give `many`. 21
    // ends in 1 and gives `other`, since `one` is only for exactly 1. Fractions keep their
    // remainder: 2.5 lies between 2 and 4, while 1.5 fits no range.
    const forms = {
      one: [1],
      few: [2, 4, 22, 102, 2.5],
      many: [0, 5, 11, 12, 14, 20, 111],
      other: [21, 31, 101, 1.5],
    };
    for (const [form, counts] of Object.entries(forms)) {
      expect(counts.map(getForm)).toEqual(counts.map(() => form));
    }
  });
});

describe("countries", () => {
  it.each([...AVAILABLE_LANGUAGE_CODES].filter(isLanguage))(
    "have a complete list of names in the language %s",
    async (language) => {
      await loadLanguage(language);
      const countries = new TranslationProviderImpl().getCountryNamesData(language);
      expect(countries).toBe(COUNTRIES_SETS.get(language));
      // Both sides are sorted, because the order of the countries differs between languages.
      expect(countries.map(({ alpha2 }) => alpha2).sort()).toEqual(Object.keys(fixed).sort());
      // Two countries with the same name would make the set smaller.
      expect(new Set(countries.map(({ name }) => name)).size).toBe(193);
    },
  );

  // The order comes from the keys of each language's file and isn't computed, so a misplaced entry
  // there shows up here.
  it.each([
    ["de", ["Afghanistan", "Ägypten", "Albanien"], "Zypern"],
    ["en", ["Afghanistan", "Albania", "Algeria"], "Zimbabwe"],
    ["ru", ["Австралия", "Австрия", "Азербайджан"], "Япония"],
  ] as const)("are sorted for the language %s, from %j to %s", async (language, first, last) => {
    await loadLanguage(language);
    const names = COUNTRIES_SETS.get(language)?.map(({ name }) => name);
    expect([names?.slice(0, 3), names?.at(-1)]).toEqual([first, last]);
    // Shows that codes and names are joined by the same `alpha2`: the first Russian entry is
    // Australia, with the number 36.
    expect(COUNTRIES_SETS.get(language)?.[0]).toMatchObject(
      language === "ru" ? { id: 36, alpha2: "au", alpha3: "aus" } : { id: 4, alpha2: "af", alpha3: "afg" },
    );
  });
});
