/*
 * Shows the affiliate advert in a container that suits the layout: a modal with a backdrop when it
 * is large, otherwise a bottom sheet. Both share the same body and props, and dismissing the
 * container runs the same `onClose` as the close button.
 */
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { BottomSheet, ModalBackdrop } from "ui";
import { type SpotBindingProps, useAdvertProps } from "../useAdvertProps";
import { AffiliateAdvertBody, type AffiliateAdvertProps } from "./AffiliateAdvertBody";

export const NewModalSpotBinding = observer(function NewModalSpotBinding({
  context,
  hideAd,
}: SpotBindingProps) {
  const [onClose, onActionPress, actions] = useAdvertProps(context, hideAd);
  const { title, body } = context.text;
  // Both candidates are defined at module level, so their identity is stable and a new render
  // doesn't remount the advert.
  const Advert = useRoot().layoutHelperState.isLarge ? AffiliateAdvertModal : AffiliateAdvertScreen;
  return <Advert {...{ title, body, actions, onActionPress, onClose }} image={context.images.image} />;
});

function AffiliateAdvertScreen(props: AffiliateAdvertProps) {
  return (
    <BottomSheet height={620} onClose={props.onClose}>
      <AffiliateAdvertBody {...props} />
    </BottomSheet>
  );
}

function AffiliateAdvertModal(props: AffiliateAdvertProps) {
  return (
    <ModalBackdrop onClose={props.onClose}>
      <AffiliateAdvertBody {...props} />
    </ModalBackdrop>
  );
}
