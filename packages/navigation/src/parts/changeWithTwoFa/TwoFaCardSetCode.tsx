import { observer } from "mobx-react-lite";
import { useIsDimensions } from "ui";
import { CardHeader } from "ui/cards";
import { CARD, SubmitOtpScreen, type SubmitOtpScreenProps } from "../SubmitOtp";

interface Props extends Omit<SubmitOtpScreenProps, "layout" | "onCancel"> {
  /** The title of the card. Only shown in the wide layout. */
  headerText: string;
  onBack: () => void;
}

/** Asks for the one-time code that confirms a change. In the wide layout, this is the content of a card. */
export const TwoFaCardSetCode = observer(function TwoFaCardSetCode({ headerText, onBack, ...screen }: Props) {
  return (
    <>
      {useIsDimensions("lg") && <CardHeader title={headerText} onBack={onBack} />}
      <SubmitOtpScreen {...screen} layout={CARD} onCancel={onBack} />
    </>
  );
});
