import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import { Button, ButtonColor, ButtonVariant, SendTwoFaSpinner, useHasTakenLong } from "ui";
import type { ExchangeConfirmation } from "./usePromptConfirmationForExchangeContainer";

/** Milliseconds before the user can confirm. */
const READING_TIME = 1000;

interface Props {
  confirmation: ExchangeConfirmation;
  style?: ComponentProps<typeof Button>["style"];
}

/**
 * One button confirms the exchange. The other one returns to the form, or updates the price if the quote is out of
 * date.
 */
export const ConfirmationButtons = observer(function ConfirmationButtons({
  confirmation: { canRefresh, canSubmit, isSending, isPending, onEdit, onRefresh, onSubmit },
  style,
}: Props) {
  const strings = useStrings();
  // The form's button is in the same place. If the server was slow, the user may still be tapping it.
  const isReadable = useHasTakenLong(READING_TIME);
  return (
    <>
      {canRefresh ? (
        <Button
          testID="exchange-update-btn"
          title={strings["exchangeCrypto.update"]}
          variant={ButtonVariant.PrimaryLight}
          isLoading={isPending}
          style={style}
          onPress={onRefresh}
        />
      ) : (
        <Button
          testID="exchange-edit-btn"
          title={strings["exchangeComfirmScreen.edit"]}
          variant={ButtonVariant.PrimaryLight}
          disabled={isPending}
          style={style}
          onPress={onEdit}
        />
      )}
      <Button
        testID="exchange-submit-btn"
        title={strings["exchangeCrypto.submit"]}
        variant={ButtonVariant.Highlighted}
        color={ButtonColor.Secondary}
        disabled={!canSubmit || !isReadable}
        isLoading={isPending && !canRefresh}
        style={style}
        onPress={onSubmit}
      />
      {/* Don't let users go back to the form now. They might think that this cancels the exchange, and repeat it. */}
      <SendTwoFaSpinner visible={isSending} />
    </>
  );
});
