export * from "./IntervalRetryStrategyFactory";
