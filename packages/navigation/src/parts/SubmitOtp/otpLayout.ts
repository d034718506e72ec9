// The possible layouts around the code field.
export const FORCED: unique symbol = Symbol("FORCED");
export const OPTIONAL: unique symbol = Symbol("OPTIONAL");
export const CARD: unique symbol = Symbol("CARD");
export const MODAL: unique symbol = Symbol("MODAL");
export const SWITCH_SCREEN: unique symbol = Symbol("SWITCH_SCREEN");

export type OtpLayout = typeof FORCED | typeof OPTIONAL | typeof CARD | typeof MODAL | typeof SWITCH_SCREEN;
