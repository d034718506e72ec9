import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { WalletSvg } from "ui/icons";
import { useAppNavigation } from "../../appNavigation";
import { HeaderFrame, HeaderIconButton, type HeaderProps } from "../header";

/** The header of the settings. Instead of the menu button, it has a button that returns to the wallets. */
export const SettingsHeader = observer(function SettingsHeader(props: HeaderProps) {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  return (
    <HeaderFrame
      {...props}
      tail={
        <HeaderIconButton
          label={strings["screenTitle.wallets"]}
          Icon={WalletSvg}
          onPress={() => appNavigation.open("ListWallets")}
        />
      }
    />
  );
});
