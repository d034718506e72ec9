export * from "./InputScreen";
