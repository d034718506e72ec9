/*
 * Lets the user choose a country and returns its name to the address form through the route's
 * parameters.
 */
import { variance } from "common/views";
import { View } from "react-native";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { Countries } from "../countries";

export function PromptToSelectVerificationCountryBinding({
  route,
}: ScreenProps<"PromptIdentityVerificationAddress">) {
  // The other parameters go back unchanged. The country is written after them, so it replaces an
  // earlier choice.
  const appNavigation = useAppNavigation();
  return (
    <Page>
      <Countries
        onCountrySelect={({ name }) =>
          appNavigation.backWith("PromptResidentialAddress", { ...route.params, country: name })
        }
      />
    </Page>
  );
}

const Page = variance(View)(({ palette }) => ({ root: { flex: 1, backgroundColor: palette.background } }));
