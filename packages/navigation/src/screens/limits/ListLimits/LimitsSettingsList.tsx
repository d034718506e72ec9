/*
 * Shows the wallets with limits and the wallets without limits as two sections of one scrolling
 * list. The sections have different item types, so each item is first turned into a `Row` that
 * holds its finished element. The list then only needs to return that element, and a press hands
 * the whole item to the parent.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactElement } from "react";
import { FullSeparator, SafeAreaInset, SafeAreaSectionList, SettingsGroupTitle } from "ui";
import { WalletItem, WalletLimitItem } from "../items";
import type { WalletItemData, WalletLimitsItemData } from "../limitItems";

interface Props {
  limits: readonly WalletLimitsItemData[];
  wallets: readonly WalletItemData[];
  onLimitPress: (item: WalletLimitsItemData) => void;
  onWalletPress: (item: WalletItemData) => void;
}

/**
 * The common form of both item types. `walletId` becomes the React key, so it must be unique
 * within its section.
 */
interface Row {
  walletId: string;
  view: ReactElement;
}

export const LimitsSettingsList = observer(function LimitsSettingsList({
  limits,
  wallets,
  onLimitPress,
  onWalletPress,
}: Props) {
  const strings = useStrings();
  // The elements of all rows are created on each render, not in `renderItem`. `isFirst` and
  // `isLast` follow from the position within the section: of three items, index 0 is first and
  // index 2 is last, and a single item is both. An empty section has no rows, and its title is
  // left out too.
  return (
    <SafeAreaSectionList<Row, { title: string; isFirst: boolean }>
      insets={SafeAreaInset.BOTTOM}
      keyboardAvoiding
      contentContainerStyle={{ paddingTop: 16, paddingHorizontal: 16 }}
      stickySectionHeadersEnabled={false}
      sections={[
        {
          title: strings["limitsSettingsScreen.activeTitle"],
          isFirst: true,
          data: limits.map((item, index) => ({
            walletId: item.walletId,
            view: (
              <WalletLimitItem
                data={item}
                isFirst={index === 0}
                isLast={index === limits.length - 1}
                onPress={() => onLimitPress(item)}
              />
            ),
          })),
        },
        {
          title: strings["limitsSettingsScreen.noSetTitle"],
          isFirst: false,
          data: wallets.map((item, index) => ({
            walletId: item.walletId,
            view: (
              <WalletItem
                data={item}
                isFirst={index === 0}
                isLast={index === wallets.length - 1}
                onPress={() => onWalletPress(item)}
              />
            ),
          })),
        },
      ]}
      keyExtractor={({ walletId }) => walletId}
      renderItem={({ item }) => item.view}
      renderSectionHeader={({ section: { title, isFirst, data } }) =>
        data.length > 0 ? <SettingsGroupTitle title={title} first={isFirst} /> : null
      }
      ItemSeparatorComponent={FullSeparator}
    />
  );
});
