import { createErrorClass } from "common";

/** The device has failed to read the sign-in record twice in a row, so the user has to sign in again. */
export const DamagedRecordError = createErrorClass("DamagedRecordError", {
  message: "The sign-in record is damaged",
});
