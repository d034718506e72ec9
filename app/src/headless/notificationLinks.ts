import { NotificationLinksImpl } from "common";

/** All composition roots of this process share this instance. */
export const notificationLinks = new NotificationLinksImpl();
