export * from "./TabRow";
