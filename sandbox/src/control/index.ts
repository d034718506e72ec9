export type * from "./SandboxControl";
