export * from "./Launcher";
