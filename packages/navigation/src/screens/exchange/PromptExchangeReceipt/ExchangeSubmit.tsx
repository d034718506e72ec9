import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import { Button, ButtonColor, ButtonVariant, useIsSuspended } from "ui";
import type { ExchangeForm } from "./usePromptExchangeReceiptContainer";

interface Props {
  form: ExchangeForm;
  style?: ComponentProps<typeof Button>["style"];
}

export const ExchangeSubmit = observer(function ExchangeSubmit({ form: { state, onSubmit }, style }: Props) {
  const strings = useStrings();
  const isSuspended = useIsSuspended();
  return (
    <Button
      testID="exchange-submit-btn"
      title={strings["exchangeCrypto.submit"]}
      variant={ButtonVariant.Highlighted}
      color={ButtonColor.Secondary}
      disabled={isSuspended || state.error !== undefined}
      style={style}
      onPress={onSubmit}
    />
  );
});
