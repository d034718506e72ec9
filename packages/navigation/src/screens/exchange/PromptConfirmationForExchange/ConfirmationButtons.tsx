import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import { Button, ButtonColor, ButtonVariant, SendTwoFaSpinner, useHasTakenLong } from "ui";
import type { ExchangeConfirmation } from "./usePromptConfirmationForExchangeContainer";

/** How long the user has to wait before they can confirm, in milliseconds. */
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
  // Ignore taps at first, because the user may still be tapping the form's button, which was in the same place.
  const hasHadTimeToRead = useHasTakenLong(READING_TIME);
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
        disabled={!canSubmit || !hasHadTimeToRead}
        isLoading={isPending && !canRefresh}
        style={style}
        onPress={onSubmit}
      />
      {/* Blocks the back button, too. Users might think that going back cancels the exchange, and then repeat it. */}
      <SendTwoFaSpinner visible={isSending} />
    </>
  );
});
