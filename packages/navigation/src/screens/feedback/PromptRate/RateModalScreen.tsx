/*
 * Shows the rating prompt as a card over a backdrop, in one of two forms chosen by
 * `isStoreOffered`. Both forms show the stars, whose presses go to `onChange`. With the store
 * offered, the main button counts down and leads to `onGoToGooglePlay`; otherwise both buttons
 * close the prompt. The component keeps no state of its own, so its owner must pass the new rating
 * back for the stars to change.
 */
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { Button, ButtonColor, ButtonVariant, CloseButton, Heading, ModalBackdrop, useIsDimensions } from "ui";
import { GooglePlaySvg } from "ui/images";
import { ButtonWithCountdown } from "./ButtonWithCountdown";
import { RateModalStars } from "./RateModalStars";

interface Props {
  /**
   * Undefined until the user has pressed a star.
   */
  rating?: number;
  isStoreOffered: boolean;
  /**
   * Handed on to `ButtonWithCountdown` without being called here, so this component doesn't itself
   * depend on the seconds.
   */
  getSecondsLeft: () => number | undefined;
  onChange: (rating: number) => void;
  onClose: () => void;
  onGoToGooglePlay: () => void;
}

export const RateModalScreen = observer(function RateModalScreen({
  rating,
  isStoreOffered,
  getSecondsLeft,
  onChange,
  onClose,
  onGoToGooglePlay,
}: Props) {
  // In the store form, `replace` with a string pattern changes the first ". " alone, so the
  // subtitle breaks after its first sentence and later ones stay on the same line.
  const strings = useStrings();
  const isWide = useIsDimensions("lg");
  return (
    <ModalBackdrop onClose={onClose}>
      <Card style={{ width: isWide ? 450 : 315 }}>
        {isWide && <CloseButton testID="close_btn" onPress={onClose} />}
        <Title>{strings[isStoreOffered ? "rateModalScreen.titleWithRate" : "RateModalScreen.title"]}</Title>
        {isStoreOffered && <GooglePlaySvg width={48} height={48} />}
        <Subtitle>
          {isStoreOffered
            ? strings["rateModalScreen.subtitleWithRate"].replace(". ", ".\n")
            : strings["rateModalScreen.subtitle"]}
        </Subtitle>
        <RateModalStars rating={rating} onChange={onChange} />
        <Buttons>
          <Button
            testID={isStoreOffered ? "rate_thx_btn" : "remind_later_btn"}
            variant={ButtonVariant.PrimaryLight}
            color={ButtonColor.Secondary}
            title={strings[isStoreOffered ? "rateModalScreen.cancelWithRate" : "rateModalScreen.cancel"]}
            onPress={onClose}
          />
          {isStoreOffered ? (
            <ButtonWithCountdown
              testID="rate_google_btn"
              title={strings["rateModalScreen.goToGoogleStore"]}
              getSecondsLeft={getSecondsLeft}
              onPress={onGoToGooglePlay}
            />
          ) : (
            <Button
              testID="rate_done_btn"
              variant={ButtonVariant.Primary}
              title={strings["rateModalScreen.done"]}
              onPress={onClose}
            />
          )}
        </Buttons>
      </Card>
    </ModalBackdrop>
  );
});

/**
 * The card asks for a width of 450 or 315, and `maxWidth` keeps it inside a narrower parent.
 */
const Card = variance(View)(({ palette }) => ({
  root: {
    maxWidth: "100%",
    alignItems: "center",
    gap: 20,
    padding: 20,
    paddingTop: 30,
    borderRadius: 16,
    backgroundColor: palette.background,
  },
}));

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 22, textAlign: "center", color: palette.textMain },
}));

const Subtitle = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    fontSize: 15,
    lineHeight: 21,
    textAlign: "center",
    color: palette.textMain,
  },
}));

/**
 * The card centres its children, so without `stretch` the buttons would be as narrow as their
 * titles.
 */
const Buttons = variance(View)(() => ({ root: { alignSelf: "stretch", gap: 10 } }));
