import { NotificationLinksImpl } from "common";

/**
 * The background handler passes links to the user interface through this object, so both composition roots share it.
 */
export const notificationLinks = new NotificationLinksImpl();
