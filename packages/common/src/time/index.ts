export {
  fromDate,
  fromISODateString,
  getComparableTime,
  getFormattedTimeFromNow,
  isUtcDateAfterNow,
  parseMillisecond,
  toISODateString,
} from "./dates";
export { extendDayjs } from "./extendDayjs";
export { TimeImpl } from "./Time";
export { TimeStateImpl } from "./TimeState";
