import type { BlockchainNetwork } from "api";
import { useRoot } from "core";

export type NetworkMessage = NonNullable<BlockchainNetwork["status_message"]>;

/** What there is of the message for this user. Every part may be missing. */
export interface NetworkWarningProps {
  title?: string;
  desc?: string;
  btnText?: string;
  img?: string;
  onClose: () => Promise<void>;
}

/** For observing views. */
export function useBlockChainNetworkProps(
  { title, desc, btnText, img }: NetworkMessage,
  hideModal: (time: number) => Promise<void>,
): NetworkWarningProps {
  const { appearance, time, userPreferenceState } = useRoot();
  const { languageCode } = userPreferenceState;
  return {
    title: title?.[languageCode],
    desc: desc?.[languageCode],
    btnText: btnText?.[languageCode],
    // The light picture is the one for dark ground.
    img: appearance.isDark ? img?.light : img?.dark,
    onClose: () => hideModal(time.now()),
  };
}
