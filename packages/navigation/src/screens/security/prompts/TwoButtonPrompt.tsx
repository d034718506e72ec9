import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Button, type ButtonProps, useIsDimensions } from "ui";
import { Prompt } from "./Prompt";
import { PromptButtons, PromptText, PromptTitle, PromptWords } from "./parts";

interface Props {
  picture: ReactNode;
  title: string;
  text: string;
  /** The main action. Its button comes first in a sheet and last in a dialog, because that's where users expect it. */
  action: ButtonProps;
  otherAction: ButtonProps;
  onClose: () => void;
}

/** Lets the user choose between two actions. */
export const TwoButtonPrompt = observer(function TwoButtonPrompt({
  picture,
  title,
  text,
  action,
  otherAction,
  onClose,
}: Props) {
  const isWide = useIsDimensions("lg");
  const [first, second] = isWide ? [otherAction, action] : [action, otherAction];
  const style = isWide && { flex: 1 };
  return (
    <Prompt onClose={onClose}>
      <PromptWords>
        {picture}
        <PromptTitle>{title}</PromptTitle>
        <PromptText>{text}</PromptText>
      </PromptWords>
      <PromptButtons>
        <Button {...first} style={style} />
        <Button {...second} style={style} />
      </PromptButtons>
    </Prompt>
  );
});
