import { observer } from "mobx-react-lite";
import { EXTRA_BOTTOM_OFFSET, SafeAreaInset, SendCryptoModal, useIsDimensions } from "ui";
import {
  type PhoneScreenProps,
  useKeepTyped,
  useStackNavigateBack,
  type WidePageProps,
} from "../../../helpers";
import { CommissionSwitcher, FeeChoice, usePromptOutputAddressBindingState, useSendErrors } from "../form";
import { LgSendCommissionHeader } from "./LgSendCommissionHeader";

interface Props {
  screen: PhoneScreenProps<"PromptCommissionForSending"> | WidePageProps<"PromptCommissionForSending">;
  onBack: () => void;
}

/** Lets the user choose what the network gets. */
export const PromptCommissionForSendingContainer = observer(function PromptCommissionForSendingContainer({
  screen: { navigation, route },
  onBack,
}: Props) {
  const { params } = route;
  const state = usePromptOutputAddressBindingState(params);
  const errors = useSendErrors(state);
  const isWide = useIsDimensions("lg");
  const navigateBack = useStackNavigateBack(navigation);
  useKeepTyped(() => navigation.setParams(state.params));
  const submit = async () => {
    const next = await state.submit();
    if (!next || !navigation.isFocused()) {
      return;
    }
    if (params.isEditable) {
      navigateBack("PromptConfirmationToSendCrypto", next);
    } else {
      navigation.setParams(next);
      navigation.navigate("PromptConfirmationToSendCrypto", next);
    }
  };
  return (
    <SendCryptoModal
      insets={SafeAreaInset.BOTTOM}
      extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
      stepCurrent={3}
      stepTotal={3}
      isEditable={params.isEditable ?? false}
      error={errors.first}
      disabled={!state.isLoaded || state.isSubmitting}
      getHasNoCommission={() => state.hasNoCommission}
      onSubmit={submit}
    >
      {isWide ? (
        <LgSendCommissionHeader state={state} onBackPress={onBack} />
      ) : (
        state.minFreeAmount !== undefined && <CommissionSwitcher state={state} />
      )}
      <FeeChoice state={state} />
    </SendCryptoModal>
  );
});
