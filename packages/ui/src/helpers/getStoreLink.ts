import { APP_STORE_LINK, GOOGLE_PLAY_LINK } from "common";
import { getOSKind, OSKind } from "core";

/**
 * Returns the store page where users can install and update this app, or `undefined` if the system has no such store.
 */
export function getStoreLink(): string | undefined {
  switch (getOSKind()) {
    case OSKind.Android:
      return GOOGLE_PLAY_LINK;
    case OSKind.IOs:
    case OSKind.MacOS:
      return APP_STORE_LINK;
    default:
      return undefined;
  }
}
