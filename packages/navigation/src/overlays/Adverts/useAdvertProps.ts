import { type LocalizedAdvert, useRoot } from "core";
import { useOneTaskAtATime } from "../../parts";

export interface SpotBindingProps {
  context: LocalizedAdvert;
  hideAd: (time: number) => Promise<void>;
}

export interface AdvertAction {
  title: string;
  link?: string;
  /** Address of a picture. */
  icon?: string;
  action?: string;
}

/** What every advert shows and does. */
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
  // The advert is still there until its end is stored.
  const [onActionPress] = useOneTaskAtATime(async (link?: string) => {
    await onClose();
    if (link) {
      await location.open(link).catch(() => {
        // Nothing on this device opens it. The advert is gone all the same.
      });
    }
  });
  const actions = advert.actions?.map(({ link, icon, action }, index): AdvertAction => {
    const title = text.actions?.[index]?.title ?? "";
    return { title, link: link ?? undefined, icon: icon ?? undefined, action };
  });
  return [onClose, onActionPress, actions] as const;
}
