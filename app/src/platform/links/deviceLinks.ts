import { type Disposer, withTimeout } from "common";
import { Linking } from "react-native";

/** Milliseconds to wait for the link that has opened the app. Apart from the sign-in, no screen appears until then. */
const MAX_WAIT = 2000;

export async function getLaunchLink(): Promise<string | undefined> {
  return (await withTimeout(Linking.getInitialURL(), MAX_WAIT)) ?? undefined;
}

export function listenToLinks(handler: (link: string) => void): Disposer {
  const subscription = Linking.addEventListener("url", ({ url }) => handler(url));
  return () => subscription.remove();
}
