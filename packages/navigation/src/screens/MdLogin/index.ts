export * from "./WebLoginBinding";
