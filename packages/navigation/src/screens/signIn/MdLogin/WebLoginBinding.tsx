import { useTheme } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { HeartDarkSvg, HeartSvg } from "ui/images";
import { AuthKind, MdAuthLayout, useAuthVariantPress } from "../ProviderSignIn";
import type { WelcomeGroupProps } from "../Welcome";

export const WebLoginBinding = observer(function WebLoginBinding({ navigation }: WelcomeGroupProps) {
  const { deviceInfo } = useRoot();
  const { select } = useTheme();
  const strings = useStrings();
  return (
    <MdAuthLayout
      appVersion={deviceInfo.getAppVersionWithBuildNumber()}
      Icon={select(HeartDarkSvg, HeartSvg)}
      title={strings["mdLogin.title"]}
      description={strings["mdLogin.description"]}
      authKind={AuthKind.Login}
      onButtonPress={useAuthVariantPress()}
      onBackPress={() => navigation.navigate("Welcome", undefined, { pop: true })}
    />
  );
});
