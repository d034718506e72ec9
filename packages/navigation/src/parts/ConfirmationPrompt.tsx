import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { Button, ButtonColor, ButtonVariant, FormError } from "ui";
import { DeleteIpText } from "ui/cards";

interface Answer {
  title: string;
  testID?: string;
}

interface Props {
  text?: string;
  error?: string;
  yes: Answer;
  no: Answer;
  isSending: boolean;
  onConfirm: () => void;
  onBack: () => void;
}

/**
 * Asks the user to confirm something, such as a change. This is the content of a `PromptSheet` on the phone, and of a
 * card in wide windows.
 */
export const ConfirmationPrompt = observer(function ConfirmationPrompt({
  text,
  error,
  yes,
  no,
  isSending,
  onConfirm,
  onBack,
}: Props) {
  return (
    <Body>
      {text !== undefined && <DeleteIpText>{text}</DeleteIpText>}
      <FormError>{error}</FormError>
      <Answers>
        <Button
          {...yes}
          variant={ButtonVariant.PrimaryLight}
          color={ButtonColor.Secondary}
          isLoading={isSending}
          onPress={onConfirm}
        />
        <Button {...no} variant={ButtonVariant.Danger} onPress={onBack} />
      </Answers>
    </Body>
  );
});

const Body = variance(View)(() => ({ root: { flexGrow: 1, gap: 20 } }));

const Answers = variance(View)(() => ({ root: { gap: 10, marginTop: "auto" } }));
