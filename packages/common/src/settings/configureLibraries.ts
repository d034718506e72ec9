import { configureBigNumber } from "../money";
import { extendDayjs } from "../time";

/** Configures how dates and numbers are parsed and formatted. Called once, when the app or a test starts. */
export function configureLibraries(): void {
  extendDayjs();
  configureBigNumber();
}
