/*
 * Renders the sample wallet groups as a list inside the history layout, under a heading that stays
 * visible while the rows scroll. The data is a constant of the module, so nothing is loaded.
 */
import { observer } from "mobx-react-lite";
import { EXTRA_BOTTOM_OFFSET, SafeAreaFlatList, SafeAreaInset } from "ui";
import { HistoryPageLayout } from "../../../parts";
import { HistoryListTitle } from "../historyFilterOptionViews";
import { HistoryWalletListItem } from "./HistoryWalletListItem";
import { sampleWalletGroups } from "./sampleWalletGroups";

/** A preview of what wallet groups will look like. The user can't choose one yet. */
export const PromptWalletGroupToFilterHistoryContainer = observer(
  function PromptWalletGroupToFilterHistoryContainer() {
    return (
      <HistoryPageLayout>
        <SafeAreaFlatList
          insets={SafeAreaInset.BOTTOM}
          extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
          data={sampleWalletGroups}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => <HistoryWalletListItem data={item} />}
          ListHeaderComponent={<HistoryListTitle>Choose Wallet:</HistoryListTitle>}
          stickyHeaderIndices={HEADING}
        />
      </HistoryPageLayout>
    );
  },
);

/**
 * The list header counts as the first child of the scroll view, so index 0 makes the heading
 * stick. Being outside the component, the array stays the same on every render.
 */
const HEADING = [0];
