import { useStrings } from "core";

/** The texts of the update prompt. With "hardUpdate", they say that the app can't be used without the update. */
export function useUpdateAppBodyText(kind: "softUpdate" | "hardUpdate" = "softUpdate") {
  const strings = useStrings();
  return kind === "softUpdate"
    ? { screenTitle: strings["updateAppScreen.soft.title"], text: strings["updateAppScreen.soft.text"] }
    : { screenTitle: strings["updateAppScreen.hard.title"], text: strings["updateAppScreen.hard.text"] };
}
