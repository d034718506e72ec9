export * from "./dates";
export * from "./extendDayjs";
export * from "./Time";
export * from "./TimeState";
