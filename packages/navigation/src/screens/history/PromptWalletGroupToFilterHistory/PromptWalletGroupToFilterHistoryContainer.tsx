import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import { Text } from "react-native";
import { EXTRA_BOTTOM_OFFSET, SafeAreaFlatList, SafeAreaInset } from "ui";
import { HistoryFrame } from "../../../helpers";
import { HistoryWalletListItem } from "./HistoryWalletListItem";
import { walletGroups } from "./walletGroups";

/** Shows what groups of wallets will look like. Nothing can be chosen yet. */
export const PromptWalletGroupToFilterHistoryContainer = observer(
  function PromptWalletGroupToFilterHistoryContainer() {
    return (
      <HistoryFrame>
        <SafeAreaFlatList
          insets={SafeAreaInset.BOTTOM}
          extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
          data={walletGroups}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => <HistoryWalletListItem data={item} />}
          ListHeaderComponent={<Heading accessibilityRole="header">Choose Wallet:</Heading>}
          stickyHeaderIndices={HEADING}
        />
      </HistoryFrame>
    );
  },
);

const HEADING = [0];

const Heading = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    padding: 15,
    borderBottomWidth: 1,
    borderBottomColor: palette.uiSecondary,
    backgroundColor: palette.background,
    fontSize: 18,
    color: palette.textMain,
  },
}));
