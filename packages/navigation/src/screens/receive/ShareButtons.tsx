import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { StyleProp, ViewStyle } from "react-native";
import { ActionButton, ActionButtons, ButtonVariant } from "ui";
import { CopySvg, ShareSvg } from "ui/icons";

interface Props {
  // An action that is missing is not offered.
  onShare?: () => void;
  onCopy?: () => void;
  copyTestID?: string;
  /** There is nothing to give yet. */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The ways to give an address or a link to others. */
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
