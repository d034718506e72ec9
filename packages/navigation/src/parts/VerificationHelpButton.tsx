import { TouchableOpacity, useTheme } from "common/views";
import { urlLinks, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { HelpSvg } from "ui/icons";

/**
 * A help button next to the notice about the state of the user's account. It opens the help page about identity
 * verification.
 */
export const VerificationHelpButton = observer(function VerificationHelpButton() {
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
