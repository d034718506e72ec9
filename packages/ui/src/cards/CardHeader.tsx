import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { useBackPress } from "../composites";
import { useInitialFocus } from "../controls";
import { BackTitleTag, ClickableIcon, ClickableTag, HeaderTag, HeaderTitleTag } from "./useCardStyles";

interface Props {
  title: string;
  /**
   * Called when the user presses the title or the device's back button. Without this function, the title isn't a
   * button.
   */
  onBack?: () => void;
  backTestID?: string;
  /** Rendered after the title. */
  children?: ReactNode;
}

export const CardHeader = observer(function CardHeader({ title, onBack, backTestID, children }: Props) {
  const strings = useStrings();
  const initialFocus = useInitialFocus();
  useBackPress(onBack !== undefined, () => onBack?.());
  return (
    <HeaderTag>
      {onBack ? (
        <ClickableTag
          testID={backTestID}
          ref={initialFocus}
          accessibilityLabel={`${strings["GoBack.text"]}, ${title}`}
          hitSlop={10}
          onPress={onBack}
        >
          <ClickableIcon />
          <BackTitleTag>{title}</BackTitleTag>
        </ClickableTag>
      ) : (
        <HeaderTitleTag>{title}</HeaderTitleTag>
      )}
      {children}
    </HeaderTag>
  );
});
