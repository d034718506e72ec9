export * from "./cryptoUri";
export * from "./Path";
export * from "./prefixes";
