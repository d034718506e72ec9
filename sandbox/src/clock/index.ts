export { type Clock, realClock } from "./Clock";
export { ServerTime } from "./ServerTime";
