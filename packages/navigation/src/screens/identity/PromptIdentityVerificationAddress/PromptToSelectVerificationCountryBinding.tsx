import { variance } from "common/views";
import { View } from "react-native";
import { type PhoneScreenProps, useStackNavigateBack } from "../../../way";
import { Countries } from "../countries";

export function PromptToSelectVerificationCountryBinding({
  navigation,
}: PhoneScreenProps<"PromptIdentityVerificationAddress">) {
  const navigateBack = useStackNavigateBack(navigation);
  return (
    <Page>
      <Countries
        onCountrySelect={({ name }) => navigateBack("PromptResidentialAddress", { country: name })}
      />
    </Page>
  );
}

const Page = variance(View)(({ palette }) => ({ root: { flex: 1, backgroundColor: palette.background } }));
