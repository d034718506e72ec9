export * from "./WelcomeBinding";
export type * from "./WelcomeGroupProps";
