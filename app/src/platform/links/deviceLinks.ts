import type { Disposer } from "common";
import { Linking } from "react-native";

export async function getLaunchLink(): Promise<string | undefined> {
  return (await Linking.getInitialURL()) ?? undefined;
}

export function onLink(handler: (link: string) => void): Disposer {
  const subscription = Linking.addEventListener("url", ({ url }) => handler(url));
  return () => subscription.remove();
}
