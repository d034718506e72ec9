/*
 * Asks the system whether an app can open the link.
 */
import type { LocationQuery } from "core";
import { Linking } from "react-native";

export class MobileLocationQueryImpl implements LocationQuery {
  canOpen(link: string): Promise<boolean> {
    return Linking.canOpenURL(link);
  }
}
