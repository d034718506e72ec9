import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useAppNavigation } from "../../../appNavigation";
import type { AddressDataValue } from "../accountData";
import { Countries } from "../countries";
import { VerificationStepHeader } from "./VerificationStepHeader";

/**
 * Lets the user choose a country for the address form. `typed` contains the rest of the address, which is returned to
 * the form together with the country.
 */
export const CountryStep = observer(function CountryStep(typed: Partial<AddressDataValue>) {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  return (
    <>
      <VerificationStepHeader title={strings["screenTitle.identityCountry"]} number={2} />
      <Countries
        onCountrySelect={({ name }) =>
          appNavigation.backWith("PromptResidentialAddress", { ...typed, country: name })
        }
      />
    </>
  );
});
