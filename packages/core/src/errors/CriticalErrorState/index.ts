export * from "./CriticalErrorStateService";
