import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { StepText } from "ui/cards";
import { StepHeader } from "../../../appNavigation";

interface Props {
  title: string;
  /** Of the three in which the user tells who he is. */
  number: 1 | 2 | 3;
  backTestID?: string;
}

/** The header of a step that asks the user who he is. */
export const NumberedHeader = observer(function NumberedHeader({ number, ...header }: Props) {
  const strings = useStrings();
  return (
    <StepHeader {...header}>
      <StepText>{`${strings["profileSettingsScreen.verificationStep"]} ${number}/3`}</StepText>
    </StepHeader>
  );
});
