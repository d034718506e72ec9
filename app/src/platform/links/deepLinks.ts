import { type Disposer, withTimeout } from "common";
import { Linking } from "react-native";

/**
 * How long to wait for the system to return the link that has opened the app, in milliseconds. In the meantime, the app
 * can only show its sign-in screens.
 */
const MAX_WAIT = 2000;

export async function getLaunchLink(): Promise<string | undefined> {
  return (await withTimeout(Linking.getInitialURL(), MAX_WAIT)) ?? undefined;
}

export function listenToLinks(handler: (link: string) => void): Disposer {
  const subscription = Linking.addEventListener("url", ({ url }) => handler(url));
  return () => subscription.remove();
}
