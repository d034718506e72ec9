export type { Clock } from "./clock";
export type * from "./control";
export { createSandbox } from "./createSandbox";
export type { Sandbox, SandboxListener, SandboxOptions, SandboxSocket } from "./Sandbox";
export type { NumericSettings } from "./state";
