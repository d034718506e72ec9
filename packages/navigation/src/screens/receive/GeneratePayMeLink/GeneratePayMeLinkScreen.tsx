import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { ButtonVariant, PageButton, PageCard, PageFooter, useIsDimensions, WideBackButton } from "ui";
import type { GeneratePayMeLinkBindingState } from "./GeneratePayMeLinkBindingState";
import { LinkAmountInput } from "./LinkAmountInput";
import { LinkNameInput } from "./LinkNameInput";

interface Props {
  state: GeneratePayMeLinkBindingState;
  /** Called when the user presses the page's own back button, which is only shown in the wide layout. */
  goBack: () => void;
}

/** Lets the user create, change and share a link that other people can use to send money to an address. */
export const GeneratePayMeLinkScreen = observer(function GeneratePayMeLinkScreen({ state, goBack }: Props) {
  const strings = useStrings();
  const isWide = useIsDimensions("lg");
  const { isAvailableEdit } = state;
  return (
    <PageCard keyboardAvoiding>
      {isWide && <WideBackButton title={strings["generatePayMeLink.screenTitle"]} onPress={goBack} />}
      <LinkNameInput state={state} />
      <LinkAmountInput state={state} />
      <PageFooter>
        <PageButton
          testID={isAvailableEdit ? "paymelink_save_button" : "paymelink_edit_button"}
          variant={ButtonVariant.Primary}
          title={strings[isAvailableEdit ? "generatePayMeLink.button" : "editPayMeLink.button"]}
          disabled={isAvailableEdit && !state.canSave}
          isLoading={state.isSaving}
          onPress={isAvailableEdit ? state.onSaveName : state.onMakeAvailableEdit}
        />
      </PageFooter>
    </PageCard>
  );
});
