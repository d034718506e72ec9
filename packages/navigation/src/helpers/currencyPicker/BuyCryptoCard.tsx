/*
 * Renders a card button with translated texts and colors of the current theme. Where the button
 * leads is up to the caller's `onPress`.
 */
import { useTheme } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { CardButton, cardButtonTestIds } from "ui";
import { CardsNocryptoDarkSvg, CardsNocryptoSvg } from "ui/icons";

/** Leads to buying crypto by card. */
export const BuyCryptoCard = observer(function BuyCryptoCard({ onPress }: { onPress: () => void }) {
  // The test ID comes from a shared table instead of a prop, so two of these cards on one page
  // would have the same ID.
  const strings = useStrings();
  const { palette } = useTheme();
  return (
    <CardButton
      testID={cardButtonTestIds.buyCryptoTestId}
      title={strings["noCrypto.Buy.Title"]}
      description={strings["noCrypto.Buy.Description"]}
      icon={<CardsNocryptoSvg />}
      darkIcon={<CardsNocryptoDarkSvg />}
      gradientColors={[palette.orangeGradientBtn, palette.background]}
      onPress={onPress}
    />
  );
});
