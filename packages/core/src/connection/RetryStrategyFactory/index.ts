export { IntervalRetryStrategyFactory } from "./IntervalRetryStrategyFactory";
