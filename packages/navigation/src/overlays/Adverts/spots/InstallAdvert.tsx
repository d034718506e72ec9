/*
 * Adapts an advert to `InstallOrUpdateDialog`. The dialog's heading is a fixed string of the app,
 * so the advert's own title becomes the `name` below it and its body the text. `onClose` and the
 * buttons pass through untouched, and without an icon the logo is null.
 */
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Image } from "react-native";
import { InstallOrUpdateDialog } from "../../InstallOrUpdateDialog";

interface Props {
  icon?: string;
  title: string;
  body: string;
  onClose: () => void;
  /** The buttons. */
  children: ReactNode;
}

/** An advert that suggests another way to use the wallet, such as Telegram. */
export const InstallAdvert = observer(function InstallAdvert({ icon, title, body, ...others }: Props) {
  const strings = useStrings();
  return (
    <InstallOrUpdateDialog
      {...others}
      title={strings["suggestApp.modalTitle"]}
      logo={icon ? <AppIcon source={{ uri: icon }} resizeMode="contain" /> : null}
      name={title}
      text={body}
    />
  );
});

const AppIcon = variance(Image)(() => ({ root: { width: 64, height: 64, borderRadius: 10 } }));
