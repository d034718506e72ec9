export * as cards from "./cards";
export * as prompts from "./prompts";
export * as singles from "./singles";
