/*
 * Fills the place of a wallet list with a picture, a welcome text and a button. The picture and
 * the button both call `onAddPress` and share one accessibility label, so the caller supplies a
 * single action and decides what adding a wallet means.
 */
import { TouchableOpacity, variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { Button, ButtonColor, ButtonVariant, useIsDimensions } from "ui";
import { PlusSvg } from "ui/icons";
import { AddWalletDarkSvg, AddWalletSvg } from "ui/images";

/** Shown instead of an empty list of wallets. Offers to add a wallet. */
export const EmptyWalletList = observer(function EmptyWalletList({ onAddPress }: { onAddPress: () => void }) {
  const { isDark } = useRoot().appearance;
  const strings = useStrings();
  // The picture is smaller in wide windows (70) than on the phone (100). The value serves as both
  // width and height, which keeps the picture's area square.
  const size = useIsDimensions("lg") ? 70 : 100;
  // The component is kept in a capitalized variable because JSX would treat a lowercase name as a
  // built-in element.
  const Picture = isDark ? AddWalletDarkSvg : AddWalletSvg;
  return (
    <Column>
      <TouchableOpacity
        testID={isDark ? "add_coin_icon" : undefined}
        accessibilityLabel={strings["emptyWallets.button"]}
        onPress={onAddPress}
      >
        <Picture width={size} height={size} />
      </TouchableOpacity>
      <Title>{strings["welcome.title"]}</Title>
      <Description>{strings["welcome.desc"]}</Description>
      <Button
        variant={ButtonVariant.Primary}
        color={ButtonColor.Secondary}
        Icon={PlusSvg}
        title={strings["emptyWallets.button"]}
        testID="create_wallet_btn"
        style={{ width: "100%", maxWidth: 345 }}
        onPress={onAddPress}
      />
    </Column>
  );
});

/**
 * Growing into the free height is what centres the content vertically, so the parent has to be
 * taller than the content for this to show.
 */
const Column = variance(View)(() => ({
  root: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 15, padding: 20 },
}));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 18, textAlign: "center", color: palette.textPrimary },
}));

const Description = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    fontSize: 14,
    lineHeight: 20,
    textAlign: "center",
    color: palette.textAdditional2,
  },
}));
