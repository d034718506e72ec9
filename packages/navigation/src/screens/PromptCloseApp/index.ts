export * from "./PromptCloseAppBinding";
