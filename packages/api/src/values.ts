export type Id = string;

/** As "0.0001". */
export type DecimalText = string;

/** As "2024-03-05T07:08:09.010Z". */
export type IsoTime = string;

/** As "2024-03-05T07:08:09". */
export type PlainUtcTime = string;

/** Of the standard alphabet, padded. */
export type Base64 = string;
export type Language = "de" | "en" | "es" | "fr" | "it" | "pt" | "ru";

/** In all seven languages: some readers have no other text. */
export type LocalizedText = Partial<Record<Language, string>>;
