/*
 * Shows a picture and a title in the middle of the free space, with nothing to press.
 */
import { useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { AddWalletDarkSvg, AddWalletSvg } from "ui/images";

/** An empty list from which nothing leads to a first wallet. */
export const NoWallets = observer(function NoWallets() {
  const strings = useStrings();
  // Picks the variant for the current theme. The name is capitalized because JSX would take a
  // lowercase one for a built-in element.
  const Picture = useTheme().select(AddWalletSvg, AddWalletDarkSvg);
  return (
    <Middle>
      <Picture />
      <Title>{strings["emptyWallets.title"]}</Title>
    </Middle>
  );
});

/**
 * Growing is what gives the content a height to be centred in, provided the parent has room to
 * spare.
 */
const Middle = variance(View)(() => ({
  root: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 20, padding: 30 },
}));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    fontSize: 20,
    lineHeight: 24,
    textAlign: "center",
    color: palette.textMain,
  },
}));
