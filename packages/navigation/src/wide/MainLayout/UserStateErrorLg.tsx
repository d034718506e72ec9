import { TouchableOpacity, useTheme, variance } from "common/views";
import { urlLinks, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text } from "react-native";
import { useStateErrorColor, useStateErrorIcon, useStateErrorText } from "ui";
import { HelpSvg } from "ui/icons";

/** Tells over the page what restricts the user's account. */
export const UserStateErrorLg = observer(function UserStateErrorLg({ onPress }: { onPress?: () => void }) {
  const { location } = useRoot();
  const strings = useStrings();
  const { palette } = useTheme();
  const openHelp = () => {
    location.open(urlLinks.kycFaq).catch(() => {
      // No browser. The banner stays as it is.
    });
  };
  return (
    <Banner
      activeOpacity={0.8}
      disabled={!onPress}
      style={{ backgroundColor: useStateErrorColor() ?? palette.info }}
      onPress={onPress}
    >
      {useStateErrorIcon()}
      <Status testID="main_KYC_status">{useStateErrorText()}</Status>
      <TouchableOpacity
        testID="main_kyc_faq_icon"
        accessibilityLabel={strings["screenTitle.identityVerification"]}
        hitSlop={10}
        onPress={openHelp}
      >
        <HelpSvg width={16} height={16} color={palette.whitey} opacity={0.5} />
      </TouchableOpacity>
    </Banner>
  );
});

const Banner = variance(TouchableOpacity)(({ palette }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 10,
    padding: 12,
    borderBottomWidth: 1,
    borderBottomColor: palette.uiSecondary,
  },
}));

const Status = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 16, color: palette.whitey },
}));
