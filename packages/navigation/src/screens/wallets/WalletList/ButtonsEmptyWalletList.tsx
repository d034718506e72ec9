/*
 * Offers up to three cards for getting a first wallet, below a title. Each card is described by an
 * entry in `cards`, and an entry is rendered only if the parent passed its handler. A press is
 * reported to analytics under the card's test ID and then handed to the parent, so changing a test
 * ID also changes what is reported.
 */
import { useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { AnimatedCardButtonContainer, CardButton, cardButtonTestIds, useSendScreenTapAnalytic } from "ui";
import {
  CardsNocryptoDarkSvg,
  CardsNocryptoSvg,
  CoinsNocryptoDarkSvg,
  CoinsNocryptoSvg,
  WalletNocryptoDarkSvg,
  WalletNocryptoSvg,
} from "ui/icons";

interface Props {
  // A card whose action is missing is left out.
  onBuyCryptoPress?: () => void;
  onReceivePress?: () => void;
  onAddWallet?: () => void;
}

/** The ways to a first wallet. */
export const ButtonsEmptyWalletList = observer(function ButtonsEmptyWalletList({
  onBuyCryptoPress,
  onReceivePress,
  onAddWallet,
}: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  const sendScreenTap = useSendScreenTapAnalytic();
  // Built during the render, because the texts and the gradient depend on the current language and
  // theme. The delays rise from 200 to 700, so the cards appear one after another. They are fixed
  // per card: if only `onAddWallet` is passed, its card still waits for 700.
  const cards = [
    {
      testID: cardButtonTestIds.buyCryptoTestId,
      title: strings["noCrypto.Buy.Title"],
      description: strings["noCrypto.Buy.Description"],
      icon: <CardsNocryptoSvg />,
      darkIcon: <CardsNocryptoDarkSvg />,
      gradientColors: [palette.orangeGradientBtn, palette.background],
      delay: 200,
      onPress: onBuyCryptoPress,
    },
    {
      testID: cardButtonTestIds.receiveCryptoTestId,
      title: strings["noCrypto.Receive.Title"],
      description: strings["noCrypto.Receive.Description"],
      icon: <CoinsNocryptoSvg />,
      darkIcon: <CoinsNocryptoDarkSvg />,
      delay: 500,
      onPress: onReceivePress,
    },
    {
      testID: cardButtonTestIds.createCryptoTestId,
      title: strings["noCrypto.Create.Title"],
      description: strings["noCrypto.Create.Description"],
      icon: <WalletNocryptoSvg />,
      darkIcon: <WalletNocryptoDarkSvg />,
      delay: 700,
      onPress: onAddWallet,
    },
  ] as const;
  return (
    <Column>
      <AnimatedCardButtonContainer>
        <Title accessibilityRole="header">{strings["noCrypto.Title"]}</Title>
      </AnimatedCardButtonContainer>
      {cards.map(
        ({ delay, onPress, ...card }) =>
          onPress && (
            <AnimatedCardButtonContainer key={card.testID} delayAnimation={delay}>
              <CardButton
                {...card}
                onPress={() => {
                  // Reported first, because `onPress` may lead away from this list.
                  sendScreenTap(card.testID);
                  onPress();
                }}
              />
            </AnimatedCardButtonContainer>
          ),
      )}
    </Column>
  );
});

// Clips the cards while they slide in from the side.
const Column = variance(View)(({ palette }) => ({
  root: { flexGrow: 1, gap: 10, padding: 15, overflow: "hidden", backgroundColor: palette.additional4 },
}));

/**
 * The vertical margin comes on top of the column's gap of 10, so the title stands 20 above the
 * first card.
 */
const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), marginVertical: 10, fontSize: 20, lineHeight: 24, color: palette.textMain },
}));
