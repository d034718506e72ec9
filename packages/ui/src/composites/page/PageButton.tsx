import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import type { ViewStyle } from "react-native";
import { Button, ButtonColor, ButtonVariant } from "../../controls";

/** The button for the main action of a page. */
export const PageButton = variance(Button)(
  ({ mediaQuery }) => ({
    root: mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { alignSelf: "center", width: "100%", maxWidth: 345 } }),
  }),
  () => ({ variant: ButtonVariant.Highlighted, color: ButtonColor.Secondary }),
);
