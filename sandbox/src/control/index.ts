export { createSandboxControl } from "./createSandboxControl";
export { RecordedTraffic } from "./RecordedTraffic";
export type * from "./SandboxControl";
export { SimulatedFaults } from "./SimulatedFaults";
