/*
 * Turns the name of a step into a card button with a title, a description and an icon. The fixed
 * parts come from a table that is created once, when the module loads. The texts and the gradient
 * are looked up on each render, because they depend on the language and the theme. A press can be
 * reported to analytics before it reaches the caller.
 */
import { useTheme } from "common/views";
import { type TextKey, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactElement } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { CardButton, cardButtonTestIds, useSendScreenTapAnalytic } from "ui";
import {
  CardsNocryptoDarkSvg,
  CardsNocryptoSvg,
  CoinsExchangeDarkSvg,
  CoinsExchangeSvg,
  CoinsNocryptoDarkSvg,
  CoinsNocryptoSvg,
  WalletNocryptoDarkSvg,
  WalletNocryptoSvg,
} from "ui/icons";

export type GetStartedStep = "buy" | "receive" | "createWallet" | "exchange";

interface Step {
  testID: string;
  title: TextKey;
  description: TextKey;
  icon: ReactElement;
  darkIcon: ReactElement;
}

/**
 * The `Record` type makes the compiler demand an entry for each step, so a new step can't be added
 * without its texts and icons. Titles and descriptions are only keys here, because the strings
 * aren't known until a component renders.
 */
const STEPS: Readonly<Record<GetStartedStep, Step>> = {
  buy: {
    testID: cardButtonTestIds.buyCryptoTestId,
    title: "noCrypto.Buy.Title",
    description: "noCrypto.Buy.Description",
    icon: <CardsNocryptoSvg />,
    darkIcon: <CardsNocryptoDarkSvg />,
  },
  receive: {
    testID: cardButtonTestIds.receiveCryptoTestId,
    title: "noCrypto.Receive.Title",
    description: "noCrypto.Receive.Description",
    icon: <CoinsNocryptoSvg />,
    darkIcon: <CoinsNocryptoDarkSvg />,
  },
  createWallet: {
    testID: cardButtonTestIds.createCryptoTestId,
    title: "noCrypto.Create.Title",
    description: "noCrypto.Create.Description",
    icon: <WalletNocryptoSvg />,
    darkIcon: <WalletNocryptoDarkSvg />,
  },
  exchange: {
    testID: "Exchange_Crypto",
    title: "noCrypto.Exchange.Title",
    description: "noCrypto.Exchange.Description",
    icon: <CoinsExchangeSvg />,
    darkIcon: <CoinsExchangeDarkSvg />,
  },
};

interface Props {
  step: GetStartedStep;
  /** Reports each press to analytics. */
  isCounted?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** A button that suggests a way to get started with cryptocurrencies, such as buying some. */
export const GetStartedCard = observer(function GetStartedCard({
  step,
  isCounted = false,
  style,
  onPress,
}: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  const sendScreenTap = useSendScreenTapAnalytic();
  // What remains in `card` is the test ID and both icons, which go to the button unchanged. The
  // two keys are taken out because they must be translated first.
  const { title, description, ...card } = STEPS[step];
  return (
    <CardButton
      {...card}
      title={strings[title]}
      description={strings[description]}
      gradientColors={step === "buy" ? [palette.orangeGradientBtn, palette.background] : undefined}
      style={style}
      onPress={() => {
        // The test ID is also the name that is reported, so changing it changes the analytics too.
        if (isCounted) {
          sendScreenTap(card.testID);
        }
        onPress();
      }}
    />
  );
});
