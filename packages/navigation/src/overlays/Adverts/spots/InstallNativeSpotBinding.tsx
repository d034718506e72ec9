/*
 * Connects an advert for the native app to `InstallAdvert`. `useAdvertProps` supplies the
 * handlers: closing only hides the advert, while pressing a button hides it first and then opens
 * the link, if any.
 */
import { observer } from "mobx-react-lite";
import { type SpotBindingProps, useAdvertProps } from "../useAdvertProps";
import { AdvertButtons } from "./AdvertButtons";
import { InstallAdvert } from "./InstallAdvert";

export const InstallNativeSpotBinding = observer(function InstallNativeSpotBinding({
  context,
  hideAd,
}: SpotBindingProps) {
  const [onClose, onActionPress, actions] = useAdvertProps(context, hideAd);
  const { title, body } = context.text;
  return (
    <InstallAdvert title={title} body={body} icon={context.images.icon} onClose={onClose}>
      <AdvertButtons actions={actions} onPress={({ link }) => void onActionPress(link)} />
    </InstallAdvert>
  );
});
