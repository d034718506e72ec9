export * as cards from "./cards";
export * as prompts from "./promptPictures";
export * as singles from "./unthemedPictures";
