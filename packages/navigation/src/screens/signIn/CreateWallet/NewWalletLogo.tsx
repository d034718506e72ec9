import { useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { PlusSvg } from "ui/icons";
import { TovrinWalletLogoDarkSvg, TovrinWalletLogoSvg } from "ui/images";

/** The app's logo with a plus sign. */
export const NewWalletLogo = observer(function NewWalletLogo() {
  const { palette, select } = useTheme();
  const Logo = select(TovrinWalletLogoDarkSvg, TovrinWalletLogoSvg);
  return (
    <View>
      <Logo width={110} height={104} />
      <Badge>
        <PlusSvg color={palette.whitey} />
      </Badge>
    </View>
  );
});

const Badge = variance(View)(({ palette }) => ({
  root: {
    position: "absolute",
    right: -5,
    bottom: -5,
    alignItems: "center",
    justifyContent: "center",
    // 35 points for the disc, and 5 on each side for the ring around it.
    width: 45,
    height: 45,
    borderWidth: 5,
    borderRadius: 23,
    borderColor: palette.background,
    backgroundColor: palette.info,
  },
}));
