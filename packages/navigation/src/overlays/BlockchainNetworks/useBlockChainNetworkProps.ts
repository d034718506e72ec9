import type { BlockchainNetwork } from "api";
import { useRoot } from "core";

export type NetworkMessage = NonNullable<BlockchainNetwork["status_message"]>;

/** The parts of the warning that exist in the user's language. Any of them may be missing. */
export interface NetworkWarningProps {
  title?: string;
  desc?: string;
  btnText?: string;
  img?: string;
  onClose: () => Promise<void>;
}

/** Returns the parts of a warning in the user's language. Only use this in observer components. */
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
    // The light picture is made for dark backgrounds.
    img: appearance.isDark ? img?.light : img?.dark,
    onClose: () => hideModal(time.now()),
  };
}
