export * from "./contexts";
export * from "./lists";
export * from "./portals";
export * from "./pressables";
export * from "./styling";
export * from "./theme";
