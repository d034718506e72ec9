import { browserStorage } from "core";

export const preferences = browserStorage;

/** Browsers encrypt nothing for a page: good enough to try the app, not for a user's money. */
export const secrets = browserStorage;
