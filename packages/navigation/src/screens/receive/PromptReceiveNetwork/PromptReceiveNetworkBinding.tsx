import { getCompositeId, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { ScrollView } from "react-native-gesture-handler";
import { BottomSheet } from "ui";
import { NetworkRow } from "../../../parts";
import { closeScreen, type PhoneScreenProps } from "../../../way";
import { usePromptReceiveNetwork } from "./usePromptReceiveNetwork";

const ROW_HEIGHT = 60;
const HEADER_HEIGHT = 100;

export const PromptReceiveNetworkBinding = observer(function PromptReceiveNetworkBinding(
  screen: PhoneScreenProps<"PromptReceiveNetwork">,
) {
  const strings = useStrings();
  const { navigation, route } = screen;
  const { routes } = navigation.getState();
  const previous = routes[routes.findIndex(({ key }) => key === route.key) - 1]?.name;
  const { networks, network, currency, onSelect } = usePromptReceiveNetwork(screen, previous);
  return networks ? (
    <BottomSheet
      title={strings["receiveCryptoScreen.networkBottomSheet.title"]}
      height={ROW_HEIGHT * Math.max(networks.length, 1) + HEADER_HEIGHT}
      onClose={() => closeScreen(screen)}
    >
      <ScrollView overScrollMode="never">
        {networks.map((entry) => (
          <NetworkRow
            key={getCompositeId(entry)}
            entry={entry}
            isCurrent={entry.network === network && entry.currency === currency}
            onPress={() => onSelect(entry)}
          />
        ))}
      </ScrollView>
    </BottomSheet>
  ) : null;
});
