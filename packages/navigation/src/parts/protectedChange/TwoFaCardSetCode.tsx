import { observer } from "mobx-react-lite";
import { useIsDimensions } from "ui";
import { CardHeader } from "ui/cards";
import { CARD, SubmitOtpScreen, type SubmitOtpScreenProps } from "../SubmitOtp";

interface Props extends Omit<SubmitOtpScreenProps, "layout" | "onCancel"> {
  /** The title of the card. On the phone, the navigation bar shows the title of the screen. */
  headerText: string;
  onBack: () => void;
}

/**
 * Asks for the one-time code of a change. This is a screen on the phone, and the content of a settings card in wide
 * windows.
 */
export const TwoFaCardSetCode = observer(function TwoFaCardSetCode({ headerText, onBack, ...screen }: Props) {
  return (
    <>
      {useIsDimensions("lg") && <CardHeader title={headerText} onBack={onBack} />}
      <SubmitOtpScreen {...screen} layout={CARD} onCancel={onBack} />
    </>
  );
});
