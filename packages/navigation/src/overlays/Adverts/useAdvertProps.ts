import { type LocalizedAdvert, useRoot } from "core";
import { useOneTaskAtATime } from "../../parts";

export interface SpotBindingProps {
  context: LocalizedAdvert;
  hideAd: (time: number) => Promise<void>;
}

export interface AdvertAction {
  title: string;
  link?: string;
  /** The URL of the button's icon. */
  icon?: string;
  action?: string;
}

export interface AdvertViewProps {
  title: string;
  body: string;
  actions?: readonly AdvertAction[];
  onActionPress: (link?: string) => Promise<void>;
  onClose: () => Promise<void>;
}

export function useAdvertProps({ text, advert }: LocalizedAdvert, hideAd: SpotBindingProps["hideAd"]) {
  const { location, time } = useRoot();
  const onClose = () => hideAd(time.now());
  // Ignore further presses, because the advert stays visible until storage has recorded that it was closed.
  const [onActionPress] = useOneTaskAtATime(async (link?: string) => {
    await onClose();
    if (link) {
      await location.open(link).catch(() => {
        // Nothing on this device can open the link. The advert stays closed anyway.
      });
    }
  });
  const actions = advert.actions?.map(({ link, icon, action }, index): AdvertAction => {
    const title = text.actions?.[index]?.title ?? "";
    return { title, link: link ?? undefined, icon: icon ?? undefined, action };
  });
  return [onClose, onActionPress, actions] as const;
}
