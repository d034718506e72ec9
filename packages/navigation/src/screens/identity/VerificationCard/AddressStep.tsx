/*
 * Renders step two of the wide verification card, either as the address form or as the list of
 * countries. The parent's route decides which, through isCountryAsked, and goTo changes that
 * route. Both views share the form created here.
 */
import { type Route, RouteKind, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { AddressDataValue } from "../accountData";
import { AddressForm, useAddressForm } from "../address";
import { Countries } from "../countries";
import type { AccountVerificationBindingState } from "../verification";
import { StepCard } from "./StepCard";

interface Props {
  state: AccountVerificationBindingState;
  typed?: Partial<AddressDataValue>;
  isCountryAsked: boolean;
  goTo: (step: Route) => void;
}

/** The address, and the list of countries in its place while the user chooses one. */
export const AddressStep = observer(function AddressStep({ state, typed, isCountryAsked, goTo }: Props) {
  const strings = useStrings();
  // Called without params after a choice or on going back from the list, and with the typed values
  // when the form should keep them in the route.
  const goToForm = (params?: Partial<AddressDataValue>) =>
    goTo({ kind: RouteKind.PROMPT_RESIDENTIAL_ADDRESS_ROUTE, params });
  // Called before the branch, so the form belongs to this component and not to the view that is
  // replaced.
  const form = useAddressForm({
    state,
    typed,
    keep: goToForm,
    onSaved: () => goTo({ kind: RouteKind.LIST_DOCUMENTS_ROUTE }),
  });
  return isCountryAsked ? (
    <StepCard isList title={strings["screenTitle.identityCountry"]} number={2} onBack={() => goToForm()}>
      <Countries
        onCountrySelect={({ name }) => {
          // The country goes into the shared form before the route changes, so the form shows it
          // when it reappears.
          form.formState.setCountry(name);
          goToForm();
        }}
      />
    </StepCard>
  ) : (
    <StepCard
      title={strings["profileSettingsScreen.verification.address.title"]}
      number={2}
      onBack={() => goTo({ kind: RouteKind.LIST_PERSONAL_DATA_ROUTE })}
    >
      <AddressForm
        {...form}
        countryTestID="verif_address_country_list"
        submitText="profileSettingsScreen.nextButton"
        submitTestID="verif_next_btn_address"
        onCountryPress={() => goTo({ kind: RouteKind.PROMPT_IDENTITY_VERIFICATION_ADDRESS_ROUTE })}
      />
    </StepCard>
  );
});
