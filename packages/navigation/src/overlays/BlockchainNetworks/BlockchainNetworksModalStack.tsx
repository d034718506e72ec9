import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useCallback } from "react";
import { lazyScreens } from "../../loading";

const BlockchainNetworkWarningBinding = lazyScreens(() => import("../lazyOverlays"))(
  "BlockchainNetworkWarningBinding",
);

/** Shows the server's warning about the network that the user is about to use, if there is one. */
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
      // Render a new bottom sheet for each warning, because a sheet that the user has closed stays closed.
      key={network.wallet_network}
      context={network.status_message}
      hideModal={hideModal}
    />
  ) : null;
});
