import type { LocalizationImpl } from "./Localization";
import type { TextKey, TextTable } from "./languages";
import type { TemplateValues } from "./TranslationProvider";

export type TemplateTable = Readonly<Record<TextKey, (values: TemplateValues) => string>>;

/** Provides the texts of the current language as tables. The tables stay the same objects when the language changes. */
export class LegacyLocalizationImpl {
  readonly strings: TextTable = createTable((key) => this.root.localization.getTranslation(key));
  readonly templates: TemplateTable = createTable(
    (key) => (values) => this.root.localization.executeTemplate(key, values),
  );

  constructor(
    private readonly root: {
      readonly localization: Pick<LocalizationImpl, "getTranslation" | "executeTemplate">;
    },
  ) {}
}

function createTable<T>(read: (key: TextKey) => T): Readonly<Record<TextKey, T>> {
  return new Proxy({} as Record<TextKey, T>, {
    get: (_target, key) => (typeof key === "string" ? read(key as TextKey) : undefined),
  });
}
