import { createErrorClass } from "common";

/** The device could not read the sign-in record a second time: only a new sign-in helps. */
export const DamagedRecordError = createErrorClass("DamagedRecordError", {
  message: "The sign-in record is damaged",
});
