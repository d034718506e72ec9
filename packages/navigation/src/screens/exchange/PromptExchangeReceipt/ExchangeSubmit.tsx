/*
 * Draws the submit button for both layouts. It is disabled while the app is suspended, before the
 * state has loaded and as long as there is an error, and shows progress during submission.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { PageButton, useIsSuspended } from "ui";
import type { ExchangeForm } from "./usePromptExchangeReceiptContainer";

export const ExchangeSubmit = observer(function ExchangeSubmit({
  form: { state, isSubmitting, onSubmit },
}: {
  form: ExchangeForm;
}) {
  const strings = useStrings();
  const isSuspended = useIsSuspended();
  return (
    <PageButton
      testID="exchange-submit-btn"
      title={strings["exchangeCrypto.submit"]}
      disabled={isSuspended || !state.isLoaded || state.error !== undefined}
      isLoading={isSubmitting}
      onPress={onSubmit}
    />
  );
});
