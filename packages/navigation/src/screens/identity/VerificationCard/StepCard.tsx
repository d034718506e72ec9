import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { BodyTag, CardHeader, LgProfileCardContainer, ListCardContainer, StepText } from "ui/cards";

interface Props {
  title: string;
  /** Of the three in which the user tells who he is. */
  number?: 1 | 2 | 3;
  onBack: () => void;
  backTestID?: string;
  /** It scrolls by itself. */
  isList?: boolean;
  children: ReactNode;
}

/** The verification card in one of its steps. */
export const StepCard = observer(function StepCard({
  title,
  number,
  onBack,
  backTestID,
  isList = false,
  children,
}: Props) {
  const strings = useStrings();
  const header = (
    <CardHeader title={title} onBack={onBack} backTestID={backTestID}>
      {number && <StepText>{`${strings["profileSettingsScreen.verificationStep"]} ${number}/3`}</StepText>}
    </CardHeader>
  );
  return isList ? (
    <ListCardContainer>
      {header}
      {children}
    </ListCardContainer>
  ) : (
    <LgProfileCardContainer keyboardShouldPersistTaps="handled">
      {header}
      <BodyTag>{children}</BodyTag>
    </LgProfileCardContainer>
  );
});
