import { observer } from "mobx-react-lite";
import { useIsDimensions } from "ui";
import { CardHeader } from "ui/cards";
import { CARD, SubmitOtpScreen, type SubmitOtpScreenProps } from "../SubmitOtp";

interface Props extends Omit<SubmitOtpScreenProps, "layout" | "onCancel"> {
  /** Of the card. The phone's screens have a bar with their title. */
  headerText: string;
  onBack: () => void;
}

/** Asks for the code of a change: a screen on the phone, in wide windows the content of a settings card. */
export const TwoFaCardSetCode = observer(function TwoFaCardSetCode({ headerText, onBack, ...screen }: Props) {
  return (
    <>
      {useIsDimensions("lg") && <CardHeader title={headerText} onBack={onBack} />}
      <SubmitOtpScreen {...screen} layout={CARD} onCancel={onBack} />
    </>
  );
});
