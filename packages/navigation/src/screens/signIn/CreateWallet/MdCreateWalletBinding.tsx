import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { AuthKind, MdAuthLayout, useAuthVariantPress } from "../ProviderSignIn";
import type { WelcomeGroupProps } from "../Welcome";
import { NewWalletLogo } from "./NewWalletLogo";

export const MdCreateWalletBinding = observer(function MdCreateWalletBinding({
  navigation,
}: WelcomeGroupProps) {
  const { deviceInfo } = useRoot();
  const strings = useStrings();
  return (
    <MdAuthLayout
      appVersion={deviceInfo.getAppVersionWithBuildNumber()}
      Icon={NewWalletLogo}
      title={strings["mdCreateWallet.title"]}
      description={strings["mdCreateWallet.description"]}
      authKind={AuthKind.SignIn}
      onButtonPress={useAuthVariantPress()}
      onBackPress={() => navigation.navigate("Welcome", undefined, { pop: true })}
    />
  );
});
