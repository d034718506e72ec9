/*
 * Offers two ways to a first cryptocurrency, under an image and a centred message. The texts
 * arrive as keys, and each card only passes its press on to the matching callback, so the caller
 * decides where the user goes. Below the `lg` breakpoint the cards are stacked, and from there on
 * they can share a row.
 */
import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import type { TextKey } from "core";
import { observer } from "mobx-react-lite";
import { View, type ViewStyle } from "react-native";
import { NoCurrencyViewContainer, SelectionCryptoTopMessage, useIsDimensions } from "ui";
import { EmptyWalletSvg } from "ui/icons";
import { GetStartedCard } from "./GetStartedCard";

interface Props {
  title: TextKey;
  message: TextKey;
  onBuyCryptoPress: () => void;
  onReceivePress: () => void;
}

/** Lets the user choose between buying and receiving cryptocurrencies. */
export const BuyOrReceiveOptions = observer(function BuyOrReceiveOptions({
  title,
  message,
  onBuyCryptoPress,
  onReceivePress,
}: Props) {
  const size = useIsDimensions("lg") ? 80 : 70;
  return (
    <NoCurrencyViewContainer>
      <EmptyWalletSvg width={size} height={size} />
      <SelectionCryptoTopMessage isCentered texts={{ title, message }} />
      <Cards>
        <Card>
          <GetStartedCard step="buy" onPress={onBuyCryptoPress} />
        </Card>
        <Card>
          <GetStartedCard step="receive" onPress={onReceivePress} />
        </Card>
      </Cards>
    </NoCurrencyViewContainer>
  );
});

const Cards = variance(View)(({ mediaQuery }) => ({
  root: {
    gap: 12,
    width: "100%",
    paddingHorizontal: 15,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { flexDirection: "row", flexWrap: "wrap" } }),
  },
}));

/**
 * Two cards share a row only if the container has 250 + 12 + 250 = 512 left inside its padding.
 * Otherwise the second one wraps, and `flexGrow` stretches each over its own row.
 */
const Card = variance(View)(({ mediaQuery }) => ({
  // Don't make the cards narrower than this, because long words would be split.
  root: mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { flexGrow: 1, flexBasis: 250, height: 132 } }),
}));
