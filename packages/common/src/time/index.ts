export {
  fromDate,
  fromISODateString,
  getFormattedTimeFromNow,
  isUtcDateAfterNow,
  parseMillisecond,
  parseTimeOrZero,
  toISODateString,
} from "./dates";
export { extendDayjs } from "./extendDayjs";
export { TimeImpl } from "./Time";
export { TimeStateImpl } from "./TimeState";
