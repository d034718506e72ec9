/*
 * Renders up to two icon buttons, each only if its text is given. Copying is left to the caller
 * through onCopy, while the link is opened here through the location service of the root.
 */
import { TouchableOpacity, useTheme } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { CopySvg, OpenLinkSVG } from "ui/icons";

interface Props {
  copied?: string;
  /**
   * Independent of the copied text, so a detail can have both buttons, one or none.
   */
  link?: string;
  onCopy: (text: string) => void;
}

/** The buttons next to a detail of a transaction, which copy it or open its link. */
export const CopyAndLinkButtons = observer(function CopyAndLinkButtons({ copied, link, onCopy }: Props) {
  const strings = useStrings();
  const { location } = useRoot();
  const { palette } = useTheme();
  // The icons are only 16 wide and high. The hit slop of 10 on each side makes the touch area 36
  // by 36.
  return (
    <>
      {copied && (
        <TouchableOpacity
          accessibilityLabel={strings["receiveCryptoScreen.copy"]}
          hitSlop={10}
          onPress={() => onCopy(copied)}
        >
          <CopySvg width={16} height={16} color={palette.uiMain} />
        </TouchableOpacity>
      )}
      {link && (
        <TouchableOpacity
          accessibilityRole="link"
          accessibilityLabel={strings["walletStatement.OpenButton"]}
          hitSlop={10}
          onPress={() => void location.open(link)}
        >
          <OpenLinkSVG width={16} height={16} color={palette.uiMain} />
        </TouchableOpacity>
      )}
    </>
  );
});
