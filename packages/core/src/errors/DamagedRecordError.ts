import { createErrorClass } from "common";

/** The app has failed to read the stored credentials twice in a row, so the user has to sign in again. */
export const DamagedRecordError = createErrorClass("DamagedRecordError", {
  message: "The sign-in record is damaged",
});
