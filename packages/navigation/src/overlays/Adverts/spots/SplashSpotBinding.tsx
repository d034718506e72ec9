/*
 * Builds the splash advert once and wraps it by layout: in a modal with a backdrop when large,
 * otherwise in a bottom sheet of full height. The sheet's header is hidden because the advert's
 * panel has its own close button.
 */
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { BottomSheet, ModalBackdrop } from "ui";
import { type SpotBindingProps, useAdvertProps } from "../useAdvertProps";
import { AdvertScreenBody } from "./AdvertScreenBody";

export const SplashSpotBinding = observer(function SplashSpotBinding({ context, hideAd }: SpotBindingProps) {
  const { isLarge } = useRoot().layoutHelperState;
  const [onClose, onActionPress, actions] = useAdvertProps(context, hideAd);
  const { title, body } = context.text;
  const advert = (
    <AdvertScreenBody {...{ title, body, actions, onActionPress, onClose }} image={context.images.image} />
  );
  return isLarge ? (
    <ModalBackdrop onClose={onClose}>{advert}</ModalBackdrop>
  ) : (
    <BottomSheet hideHeader height="100%" onClose={onClose}>
      {advert}
    </BottomSheet>
  );
});
