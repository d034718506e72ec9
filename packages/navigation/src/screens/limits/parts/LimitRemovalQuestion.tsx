import { variance } from "common/views";
import { LimitRemovalAction, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { Button, ButtonColor, ButtonVariant } from "ui";
import { DeleteIpText } from "ui/cards";
import { LimitError } from "./LimitForm";

export function getRemovalTitle(action: LimitRemovalAction) {
  return action === LimitRemovalAction.Delete
    ? "currencyLimitScreen.disableLimit"
    : "currencyLimitScreen.cancelChange";
}

interface Props {
  action: LimitRemovalAction;
  error?: string;
  isSending: boolean;
  onConfirm: () => void;
  onBack: () => void;
}

/** Fills the phone's sheet and the wide card. */
export const LimitRemovalQuestion = observer(function LimitRemovalQuestion({
  action,
  error,
  isSending,
  onConfirm,
  onBack,
}: Props) {
  const strings = useStrings();
  return (
    <Body>
      {action === LimitRemovalAction.Delete && (
        <DeleteIpText>{strings["currencyLimitScreen.warningLabel"]}</DeleteIpText>
      )}
      {error !== undefined && <LimitError>{error}</LimitError>}
      <Answers>
        <Button
          variant={ButtonVariant.PrimaryLight}
          color={ButtonColor.Secondary}
          title={strings["currencyLimitScreen.yesButton"]}
          testID="disable-submit-btn"
          isLoading={isSending}
          onPress={onConfirm}
        />
        <Button
          variant={ButtonVariant.Danger}
          title={strings["currencyLimitScreen.cancelButton"]}
          testID="cancel-submit-btn"
          onPress={onBack}
        />
      </Answers>
    </Body>
  );
});

const Body = variance(View)(() => ({ root: { flexGrow: 1, gap: 20 } }));

const Answers = variance(View)(() => ({ root: { gap: 10, marginTop: "auto" } }));
