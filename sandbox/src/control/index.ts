export { createControl } from "./createControl";
export { RecordedTraffic } from "./RecordedTraffic";
export type * from "./SandboxControl";
export { SimulatedFaults } from "./SimulatedFaults";
