export type Id = string;

/** The server decides whether this is a text or a number. The app passes it back unchanged. */
export type OpaqueId = string | number;

/** An `IsoTime` or epoch milliseconds, as the server decides. The app passes it back unchanged. */
export type OpaqueTime = string | number;

/** Such as "0.0001". */
export type DecimalText = string;

/** Such as "2024-03-05T07:08:09.010Z". */
export type IsoTime = string;

/** Such as "2024-03-05T07:08:09". */
export type PlainUtcTime = string;

/** Uses the standard alphabet, with padding. */
export type Base64 = string;
export type Language = "de" | "en" | "es" | "fr" | "it" | "pt" | "ru";

/** The server has to provide all seven languages, because network warnings have no fallback for a missing one. */
export type LocalizedText = Partial<Record<Language, string>>;
