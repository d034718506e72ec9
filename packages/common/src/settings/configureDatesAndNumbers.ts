import { configureBigNumber } from "../money";
import { extendDayjs } from "../time";

/** Configures how dates and numbers are parsed and formatted. Call this once at startup. */
export function configureDatesAndNumbers(): void {
  extendDayjs();
  configureBigNumber();
}
