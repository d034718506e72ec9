import { variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { BackButton, NavigationBar } from "ui";
import { barHelp, type PhoneScreenProps } from "../../../helpers";
import { useSecuritySteps } from "../steps";
import { TwoFaSettingsScreen } from "./TwoFaSettingsScreen";

export const ShowTwoFaStatusBinding = observer(function ShowTwoFaStatusBinding({
  navigation,
}: PhoneScreenProps<"ShowTwoFaSettings">) {
  const { twoFaSettingsState } = useRoot();
  const strings = useStrings();
  const steps = useSecuritySteps();
  const goBack = () => {
    if (twoFaSettingsState.isEdited) {
      navigation.navigate("TwoFaSettingsConfirmation");
    } else if (navigation.canGoBack()) {
      navigation.goBack();
    } else {
      steps.leave("focusedTwoFa");
    }
  };
  return (
    <Screen>
      <NavigationBar
        title={strings["2FA.security.settings2FA"]}
        leftButton={<BackButton onPress={goBack} />}
        rightButton={barHelp("whatIs2FaAuthentication")}
      />
      <TwoFaSettingsScreen />
    </Screen>
  );
});

const Screen = variance(View)(({ palette }) => ({
  root: { flex: 1, backgroundColor: palette.uiPrimary },
}));
