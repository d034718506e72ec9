import type { Sandbox, SandboxOptions } from "./Sandbox";

export type { Clock } from "./clock";
export type * from "./control";
export type { Sandbox, SandboxListener, SandboxOptions, SandboxSocket } from "./Sandbox";
export type { Numbers } from "./state";

export declare function createSandbox(options?: SandboxOptions): Sandbox;
