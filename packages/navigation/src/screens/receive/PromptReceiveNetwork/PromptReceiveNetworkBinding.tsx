/*
 * Shows the network choice for receiving as a bottom sheet sized to its rows. The hook supplies
 * the networks, marks the current one through its filters, and disables the rows while an address
 * is being created.
 */
import { ScrollView } from "common/views";
import { getCompositeId, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { BottomSheet } from "ui";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { NetworkRow } from "../../../parts";
import { usePromptReceiveNetwork } from "./usePromptReceiveNetwork";

const ROW_HEIGHT = 60;
const HEADER_HEIGHT = 100;

export const PromptReceiveNetworkBinding = observer(function PromptReceiveNetworkBinding({
  route,
}: ScreenProps<"PromptReceiveNetwork">) {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const { networks, network, currency, disabled, onSelect } = usePromptReceiveNetwork(route.params);
  // Nothing is drawn until the networks are known. Three networks give a height of 60 × 3 + 100 =
  // 280. An empty list still gets room for one row, 160.
  return networks ? (
    <BottomSheet
      title={strings["receiveCryptoScreen.networkBottomSheet.title"]}
      height={ROW_HEIGHT * Math.max(networks.length, 1) + HEADER_HEIGHT}
      onClose={appNavigation.back}
    >
      <ScrollView overScrollMode="never">
        {networks.map((entry) => (
          <NetworkRow
            key={getCompositeId(entry)}
            entry={entry}
            isCurrent={entry.network === network && entry.currency === currency}
            disabled={disabled}
            onPress={() => onSelect(entry)}
          />
        ))}
      </ScrollView>
    </BottomSheet>
  ) : null;
});
