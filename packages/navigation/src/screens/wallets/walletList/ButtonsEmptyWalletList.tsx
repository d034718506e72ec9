import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { AnimatedCardButtonContainer, Heading } from "ui";
import { GetStartedCard } from "../../../parts";

interface Props {
  // Each of these actions has a card, which is hidden if the action is missing.
  onBuyCryptoPress?: () => void;
  onReceivePress?: () => void;
  onAddWallet?: () => void;
}

/** Replaces an empty wallet list, and offers several ways to get a wallet. */
export const ButtonsEmptyWalletList = observer(function ButtonsEmptyWalletList({
  onBuyCryptoPress,
  onReceivePress,
  onAddWallet,
}: Props) {
  const strings = useStrings();
  const steps = [
    { step: "buy", delay: 200, onPress: onBuyCryptoPress },
    { step: "receive", delay: 500, onPress: onReceivePress },
    { step: "createWallet", delay: 700, onPress: onAddWallet },
  ] as const;
  return (
    <Column>
      <AnimatedCardButtonContainer>
        <Title>{strings["noCrypto.Title"]}</Title>
      </AnimatedCardButtonContainer>
      {steps.map(
        ({ step, delay, onPress }) =>
          onPress && (
            <AnimatedCardButtonContainer key={step} delayAnimation={delay}>
              <GetStartedCard step={step} isCounted onPress={onPress} />
            </AnimatedCardButtonContainer>
          ),
      )}
    </Column>
  );
});

// Clips the cards while they slide in.
const Column = variance(View)(({ palette }) => ({
  root: { flexGrow: 1, gap: 10, padding: 15, overflow: "hidden", backgroundColor: palette.additional4 },
}));

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), marginVertical: 10, fontSize: 20, lineHeight: 24, color: palette.textMain },
}));
