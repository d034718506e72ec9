export { type Clock, realClock } from "./Clock";
