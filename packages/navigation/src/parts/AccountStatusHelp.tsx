/*
 * Draws a faint help icon that opens the identity verification FAQ in `location`. The icon is only
 * 16 wide, so a hit slop of 10 on each side enlarges the touch area to 36.
 */
import { TouchableOpacity, useTheme } from "common/views";
import { urlLinks, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { HelpSvg } from "ui/icons";

/** Stands beside what restricts the user's account, and explains how to lift it. */
export const AccountStatusHelp = observer(function AccountStatusHelp() {
  const { location } = useRoot();
  const strings = useStrings();
  const { palette } = useTheme();
  return (
    <TouchableOpacity
      testID="main_kyc_faq_icon"
      accessibilityLabel={strings["screenTitle.identityVerification"]}
      hitSlop={10}
      onPress={() => void location.open(urlLinks.kycFaq)}
    >
      <HelpSvg width={16} height={16} color={palette.whitey} opacity={0.5} />
    </TouchableOpacity>
  );
});
