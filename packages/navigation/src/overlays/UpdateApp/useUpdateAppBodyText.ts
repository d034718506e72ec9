import { useStrings } from "core";

/** What the prompt says: that there is an update, or that the app doesn't go on without it. */
export function useUpdateAppBodyText(kind: "softUpdate" | "hardUpdate" = "softUpdate") {
  const strings = useStrings();
  return kind === "softUpdate"
    ? { screenTitle: strings["updateAppScreen.soft.title"], text: strings["updateAppScreen.soft.text"] }
    : { screenTitle: strings["updateAppScreen.hard.title"], text: strings["updateAppScreen.hard.text"] };
}
