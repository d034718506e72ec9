import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { StyleProp, ViewStyle } from "react-native";
import { ActionButton, ActionButtons, ButtonVariant } from "ui";
import { CopySvg, ShareSvg } from "ui/icons";

interface Props {
  // Leave out an action to hide its button.
  onShare?: () => void;
  onCopy?: () => void;
  copyTestID?: string;
  /** Whether there is nothing to share yet. */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Buttons to share and copy an address or a link. */
export const ShareButtons = observer(function ShareButtons({
  onShare,
  onCopy,
  copyTestID,
  disabled,
  style,
}: Props) {
  const strings = useStrings();
  return (
    <ActionButtons style={style}>
      {onShare && (
        <ActionButton
          variant={ButtonVariant.PrimaryLight}
          Icon={ShareSvg}
          title={strings["receiveCryptoScreen.share"]}
          disabled={disabled}
          onPress={onShare}
        />
      )}
      {onCopy && (
        <ActionButton
          testID={copyTestID}
          variant={ButtonVariant.PrimaryLight}
          Icon={CopySvg}
          title={strings["receiveCryptoScreen.copy"]}
          disabled={disabled}
          onPress={onCopy}
        />
      )}
    </ActionButtons>
  );
});
