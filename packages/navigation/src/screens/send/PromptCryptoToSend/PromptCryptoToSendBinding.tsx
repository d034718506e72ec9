/*
 * Shows the choice of the wallet with the props from the shared hook.
 */
import { observer } from "mobx-react-lite";
import { EXTRA_BOTTOM_OFFSET, useIsDimensions, useTabBarLayout } from "ui";
import type { ScreenProps } from "../../../appNavigation";
import { SelectionForSendScreen } from "./SelectionForSendScreen";
import { usePromptCryptoToSendContainer } from "./usePromptCryptoToSendContainer";

export const PromptCryptoToSendBinding = observer(function PromptCryptoToSendBinding(
  screen: ScreenProps<"PromptCryptoToSend">,
) {
  const { height } = useTabBarLayout();
  // Wide windows get a constant offset. Otherwise the extra room at the bottom equals the height
  // of the tab bar.
  const bottom = useIsDimensions("lg") ? EXTRA_BOTTOM_OFFSET : height;
  return <SelectionForSendScreen {...usePromptCryptoToSendContainer(screen)} extra={{ bottom }} />;
});
