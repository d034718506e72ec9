export { createControl } from "./createControl";
export { Faults } from "./Faults";
export { RecordedTraffic } from "./RecordedTraffic";
export type * from "./SandboxControl";
