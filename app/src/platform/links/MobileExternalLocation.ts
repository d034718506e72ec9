/*
 * Lets the system open a URL, and returns a failure as an `Either` instead of rejecting.
 */
import { type Either, wrap } from "common";
import type { ExternalLocation } from "core";
import { Linking } from "react-native";

export class MobileExternalLocationImpl implements ExternalLocation {
  open(url: string): Promise<Either> {
    return wrap(() => Linking.openURL(url));
  }
}
