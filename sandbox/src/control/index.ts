export { createControl } from "./createControl";
export { Faults } from "./Faults";
export { Records } from "./Records";
export type * from "./SandboxControl";
