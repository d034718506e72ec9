/*
 * Draws the address list with a button for new addresses below it, from props alone. In the wide
 * layout it also shows the back and change-network buttons above the list. In the narrow layout it
 * leaves them out, because `ListInputAddressesBinding` puts them into the navigation bar.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { getCompositeId, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { StyleSheet, Text, View } from "react-native";
import {
  ButtonVariant,
  CommonRefreshControl,
  CurrencySelectionViewContainer,
  EXTRA_BOTTOM_OFFSET,
  PageButton,
  SafeAreaFlatList,
  SafeAreaInset,
  SafeAreaLayout,
  Separator,
  useIsDimensions,
  WideBackButton,
  WideListFrame,
} from "ui";
import { BlockchainSvg, PlusSvg } from "ui/icons";
import { AddressListItem, AddressListSkeleton } from "./AddressListItem";
import type { useDepositAddresses } from "./useDepositAddresses";

/**
 * Follows the return type of the hook, because both bindings spread its result into this screen. A
 * value added there can be used here without declaring it again.
 */
type Props = ReturnType<typeof useDepositAddresses>;

/** Lists the addresses of a wallet, and lets the user create new ones. */
export const ReceiveCryptoAddressesScreen = observer(function ReceiveCryptoAddressesScreen({
  addresses,
  showAddressNetwork,
  getIsLoading,
  isCreating,
  onRefresh,
  onAddressSelect,
  onNewPress,
  goToChangeNetwork,
  onBackPress,
}: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  // Crossing this breakpoint moves the list into or out of its frame. React then mounts it again,
  // so its scroll position is lost.
  const isWide = useIsDimensions("lg");
  // The placeholders only show while there are no rows: before the addresses are known, or while
  // the first one is being created. If the list is empty and nothing is being created, it stays
  // blank. Creating a further address leaves the existing rows in place.
  const list = (
    <SafeAreaFlatList
      style={styles.list}
      data={addresses}
      keyExtractor={getCompositeId}
      renderItem={({ item }) => (
        <AddressListItem item={item} showNetwork={showAddressNetwork} onPress={() => onAddressSelect(item)} />
      )}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={!addresses || isCreating ? <AddressListSkeleton itemCount={4} /> : undefined}
      refreshControl={<CommonRefreshControl getIsRefreshing={getIsLoading} onRefresh={onRefresh} />}
    />
  );
  // The button for new addresses is outside the list, so it doesn't scroll away with the rows.
  return (
    <CurrencySelectionViewContainer>
      {isWide && (
        <Top>
          <WideBackButton
            title={strings["lgReceiveCryptoAddressesScreen.backButton"]}
            onPress={onBackPress}
          />
          {goToChangeNetwork && (
            <ChangeNetwork onPress={goToChangeNetwork}>
              <BlockchainSvg width={22} height={22} color={palette.info} />
              <ChangeNetworkText>{strings["receiveCryptoScreen.networkBottomSheet.title"]}</ChangeNetworkText>
            </ChangeNetwork>
          )}
        </Top>
      )}
      {isWide ? <WideListFrame>{list}</WideListFrame> : list}
      <SafeAreaLayout
        insets={SafeAreaInset.BOTTOM}
        extra={{ bottom: isWide ? 0 : EXTRA_BOTTOM_OFFSET }}
        style={styles.bottom}
      >
        <PageButton
          title={strings["receiveCryptoScreen.newButton"]}
          variant={ButtonVariant.PrimaryLight}
          Icon={PlusSvg}
          isLoading={isCreating}
          onPress={onNewPress}
        />
      </SafeAreaLayout>
    </CurrencySelectionViewContainer>
  );
});

const Top = variance(View)(() => ({
  root: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", marginBottom: 20 },
}));

const ChangeNetwork = variance(TouchableOpacity)(() => ({
  root: { flexDirection: "row", alignItems: "center", gap: 10 },
}));

const ChangeNetworkText = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 16, color: palette.info },
}));

const styles = StyleSheet.create({
  list: { flex: 1 },
  bottom: { padding: 15 },
});
