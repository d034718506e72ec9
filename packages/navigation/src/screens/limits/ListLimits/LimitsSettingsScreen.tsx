/*
 * Shows a search field and, below it, one of four contents: skeletons, the lists, a message that
 * nothing was found, or an offer to add a wallet. The data comes in as getters, so that MobX
 * tracks each read in the component that makes it. The search text is read by the page, and the
 * lists are read by `Lists`.
 */
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { SearchHeader } from "ui";
import { EmptyWalletList } from "../../../parts";
import { LimitsSettingsEmptySearch } from "../items";
import type { WalletItemData, WalletLimitsItemData } from "../limitItems";
import { LimitsSettingsEmptyList } from "./LimitsSettingsEmptyList";
import { LimitsSettingsList } from "./LimitsSettingsList";

interface Props {
  /** `undefined` until the lists have been loaded. */
  getLimits: () => WalletLimitsItemData[] | undefined;
  /**
   * Also `undefined` until loaded. Neither list is shown before both are there.
   */
  getWallets: () => WalletItemData[] | undefined;
  getValue: () => string | undefined;
  onFilter: (text: string) => void;
  onLimitPress: (item: WalletLimitsItemData) => void;
  onWalletPress: (item: WalletItemData) => void;
  onAddPress: () => void;
}

/** The phone's lists of wallets: first those with limits, then those without. */
export const LimitsSettingsScreen = observer(function LimitsSettingsScreen({
  getValue,
  onFilter,
  ...lists
}: Props) {
  const strings = useStrings();
  return (
    <Page>
      <SearchHeader
        placeholder={strings["profileSettingsScreen.searchCryptoCurrencyPlaceholder"]}
        getValue={getValue}
        onValueChange={onFilter}
      />
      <Lists search={getValue()} {...lists} />
    </Page>
  );
});

/**
 * A separate observer, so that newly loaded limits or wallets don't render the search field again.
 */
const Lists = observer(function Lists({
  search,
  getLimits,
  getWallets,
  onAddPress,
  ...presses
}: Omit<Props, "getValue" | "onFilter"> & { search?: string }) {
  const limits = getLimits();
  const wallets = getWallets();
  // Only `undefined` counts as not loaded. An empty array is truthy and goes on to the checks
  // below.
  if (!limits || !wallets) {
    return <LimitsSettingsEmptyList />;
  }
  // One match in either list is enough: 0 limits and 2 wallets still show the list.
  if (limits.length + wallets.length > 0) {
    return <LimitsSettingsList limits={limits} wallets={wallets} {...presses} />;
  }
  // Both lists are empty here. With a search text, the search may be the cause, so don't claim
  // that the user has no wallets.
  return search ? (
    <LimitsSettingsEmptySearch searchValue={search} />
  ) : (
    <EmptyWalletList onAddPress={onAddPress} />
  );
});

const Page = variance(View)(({ palette }) => ({ root: { flex: 1, backgroundColor: palette.uiPrimary } }));
