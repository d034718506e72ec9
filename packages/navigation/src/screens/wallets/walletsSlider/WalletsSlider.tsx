/*
 * Frames the total balance with a title and a gradient background. The props go to `WalletSlide`
 * unchanged, so the wallet is read there and not here, and a new balance doesn't re-render the
 * card for that reason.
 */
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import { View } from "react-native";
import { getBackgroundImageStyle, Heading, scaleHeightWithFont } from "ui";
import { WalletSlide } from "./WalletSlide";

/** The card with the total balance. */
export const WalletsSlider = observer(function WalletsSlider(props: ComponentProps<typeof WalletSlide>) {
  const strings = useStrings();
  return (
    <Card>
      <Title>{strings["walletsScreen.totalBalance"]}</Title>
      <WalletSlide {...props} />
    </Card>
  );
});

/**
 * The height is fixed but follows the font scale, so the card keeps its size when the spinner
 * gives way to the balance. `overflow` clips the strip at the bottom to the rounded corners.
 */
const Card = variance(View)(({ palette }) => ({
  root: {
    width: "100%",
    height: scaleHeightWithFont(210),
    overflow: "hidden",
    borderRadius: 20,
    ...getBackgroundImageStyle(
      `linear-gradient(to bottom, ${palette.mainCardGradientStart}, ${palette.mainCardGradientEnd})`,
    ),
  },
}));

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    marginTop: 20,
    fontSize: 14,
    lineHeight: 17,
    textAlign: "center",
    color: palette.textAdditional1,
  },
}));
