import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useAuthVariantPress } from "../ProviderSignIn";
import { AuthScreen } from "./AuthScreen";
import { AuthScreenFooter } from "./AuthScreenFooter";
import { switchEnvironment } from "./switchEnvironment";
import type { WelcomeGroupProps } from "./WelcomeGroupProps";

/** The first thing that a new user sees. */
export const WelcomeBinding = observer(function WelcomeBinding({ navigation }: WelcomeGroupProps) {
  const root = useRoot();
  const onVariantPress = useAuthVariantPress();
  return (
    <AuthScreen
      appVersion={root.deviceInfo.getAppVersionWithBuildNumber()}
      AuthScreenFooter={AuthScreenFooter}
      onLogInPress={onVariantPress}
      onSignUpPress={onVariantPress}
      onMdLoginPress={() => navigation.navigate("MdLogin")}
      onMdCreateWalletPress={() => navigation.navigate("CreateWallet")}
      nextEnvironmentButtonShown={root.configuration.hasMultipleEnvironments()}
      onNextEnvironmentPress={() => void switchEnvironment(root)}
    />
  );
});
