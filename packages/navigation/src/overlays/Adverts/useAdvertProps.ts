import { type LocalizedAdvert, useRoot } from "core";
import { useRef } from "react";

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
  const isLeaving = useRef(false);
  const onClose = () => hideAd(time.now());
  const onActionPress = async (link?: string) => {
    // The advert is still there until its end is stored, and a second press must not open the link again.
    if (isLeaving.current) {
      return;
    }
    isLeaving.current = true;
    await onClose();
    if (link) {
      await location.open(link).catch(() => {
        // Nothing on this device opens it. The advert is gone all the same.
      });
    }
    isLeaving.current = false;
  };
  const actions = advert.actions?.map(({ link, icon, action }, index): AdvertAction => {
    const title = text.actions?.[index]?.title ?? "";
    return { title, link: link ?? undefined, icon: icon ?? undefined, action };
  });
  return [onClose, onActionPress, actions] as const;
}
