/*
 * Feeds MdAuthLayout a heart icon that suits the theme, the translated texts and AuthKind.Login,
 * which selects the log-in button titles; the layout itself handles the provider presses and the
 * way back.
 */
import { useTheme } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { HeartDarkSvg, HeartSvg } from "ui/images";
import { AuthKind, MdAuthLayout, type WelcomeNavigationProps } from "../ProviderSignIn";

export const WebLoginBinding = observer(function WebLoginBinding({ navigation }: WelcomeNavigationProps) {
  const { select } = useTheme();
  const strings = useStrings();
  return (
    <MdAuthLayout
      navigation={navigation}
      Icon={select(HeartDarkSvg, HeartSvg)}
      title={strings["mdLogin.title"]}
      description={strings["mdLogin.description"]}
      authKind={AuthKind.Login}
    />
  );
});
