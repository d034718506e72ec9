export type Id = string;
export type DecimalText = string; // "0", "0.0001"
export type IsoTime = string; // "2024-03-05T07:08:09.010Z"
export type PlainUtcTime = string; // "2024-03-05T07:08:09"
export type Base64 = string; // standard alphabet, padded
export type Language = "de" | "en" | "es" | "fr" | "it" | "pt" | "ru";
export type LocalizedText = Partial<Record<Language, string>>; // give all seven; some readers have no fallback
