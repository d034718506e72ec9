/*
 * Puts a line that ends in, for example, "2/3" under the shared step header, and passes the title
 * and the back button's test ID through.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { StepText } from "ui/cards";
import { StepHeader } from "../../../appNavigation";

interface Props {
  title: string;
  /**
   * The total in the text is fixed at 3, so change both together.
   */
  number: 1 | 2 | 3;
  backTestID?: string;
}

/** The header of a numbered verification step. */
export const VerificationStepHeader = observer(function VerificationStepHeader({ number, ...header }: Props) {
  const strings = useStrings();
  return (
    <StepHeader {...header}>
      <StepText>{`${strings["profileSettingsScreen.verificationStep"]} ${number}/3`}</StepText>
    </StepHeader>
  );
});
