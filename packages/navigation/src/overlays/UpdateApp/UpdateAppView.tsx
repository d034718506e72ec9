/*
 * Fills `InstallOrUpdateDialog` with the app's logo and name and a single button that starts the
 * update. It keeps no state: `UpdateAppChecker` decides when it is shown and passes the texts and
 * callbacks.
 */
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { Button, ButtonVariant } from "ui";
import { TovrinWalletLogoDarkSvg } from "ui/images";
import { InstallOrUpdateDialog } from "../InstallOrUpdateDialog";

interface Props {
  /**
   * This and `text` are spread from the result of `useUpdateAppBodyText`, so the names must match
   * its keys.
   */
  screenTitle: string;
  text: string;
  onButtonClick: () => void;
  /**
   * Has to reset the store's flag. Until then, the store's request in the permission queue stays
   * pending.
   */
  onClose: () => void;
}

export const UpdateAppView = observer(function UpdateAppView({
  screenTitle,
  text,
  onButtonClick,
  onClose,
}: Props) {
  const strings = useStrings();
  return (
    <InstallOrUpdateDialog
      title={screenTitle}
      logo={
        <LogoTile>
          <TovrinWalletLogoDarkSvg width={56} height={56} />
        </LogoTile>
      }
      name="Tovrin Wallet App"
      text={text}
      onClose={onClose}
    >
      <Button
        variant={ButtonVariant.Primary}
        title={strings["updateAppScreen.btn"]}
        onPress={onButtonClick}
      />
    </InstallOrUpdateDialog>
  );
});

/** The logo needs a light background, even in the dark theme. */
const LogoTile = variance(View)(({ palette }) => ({
  root: {
    width: 74,
    height: 74,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 10,
    backgroundColor: palette.whitey,
  },
}));
