import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useCallback } from "react";
import { area } from "../../loading";

const BlockchainNetworkWarningBinding = area(() => import("../notices"))("BlockchainNetworkWarningBinding");

/** Warns of the network that the user is about to use. */
export const BlockchainNetworksModalStack = observer(function BlockchainNetworksModalStack() {
  const { modal } = useRoot().blockchainNetworksVisibilityState;
  const hideModal = useCallback(
    async (time: number) => {
      if (modal.networkToDisplay) {
        await modal.hideNetwork(time);
      }
    },
    [modal],
  );
  const network = modal.networkToDisplay;
  return network?.status_message && Object.keys(network.status_message).length > 0 ? (
    <BlockchainNetworkWarningBinding
      // A sheet that was closed stays so: the next warning gets its own.
      key={network.wallet_network}
      context={network.status_message}
      hideModal={hideModal}
    />
  ) : null;
});
