/*
 * Fills the shared MdAuthLayout with the logo and texts for a new wallet, and passes
 * AuthKind.SignIn, so creating a wallet has no separate kind here.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { AuthKind, MdAuthLayout, type WelcomeNavigationProps } from "../ProviderSignIn";
import { NewWalletLogo } from "./NewWalletLogo";

export const MdCreateWalletBinding = observer(function MdCreateWalletBinding({
  navigation,
}: WelcomeNavigationProps) {
  const strings = useStrings();
  return (
    <MdAuthLayout
      navigation={navigation}
      Icon={NewWalletLogo}
      title={strings["mdCreateWallet.title"]}
      description={strings["mdCreateWallet.description"]}
      authKind={AuthKind.SignIn}
    />
  );
});
