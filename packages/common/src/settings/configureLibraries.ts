import { configureBigNumber } from "../money";
import { extendDayjs } from "../time";

/** How dates and numbers are read and written. Called once, when the app or a test starts. */
export function configureLibraries(): void {
  extendDayjs();
  configureBigNumber();
}
