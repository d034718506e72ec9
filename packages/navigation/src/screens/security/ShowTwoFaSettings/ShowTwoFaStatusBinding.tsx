import { useIsFocused } from "@react-navigation/native";
import { variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { BackButton, NavigationBar, useBackPress } from "ui";
import { barHelp } from "../../../parts";
import { type PhoneScreenProps, useGoOnWhen, useWay } from "../../../way";
import { TwoFaSettingsScreen } from "./TwoFaSettingsScreen";

export const ShowTwoFaStatusBinding = observer(function ShowTwoFaStatusBinding({
  navigation,
}: PhoneScreenProps<"ShowTwoFaSettings">) {
  const { accountStore, twoFaSettingsState } = useRoot();
  const strings = useStrings();
  const way = useWay();
  const isFocused = useIsFocused();
  // A link or the way back may lead here without it. Nobody must believe that it protects him then.
  useGoOnWhen(accountStore.account?.tfa === false, () => way.backTo("ListSecuritySettings"));
  const goBack = () => {
    if (twoFaSettingsState.isEdited) {
      navigation.navigate("TwoFaSettingsConfirmation");
    } else if (navigation.canGoBack()) {
      navigation.goBack();
    } else {
      way.backTo("ListSecuritySettings");
    }
  };
  useBackPress(isFocused && twoFaSettingsState.isEdited, goBack);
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
