import { TouchableOpacity, useTheme, variance } from "common/views";
import { getCompositeId, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { StyleSheet, Text, View } from "react-native";
import {
  Button,
  ButtonColor,
  ButtonVariant,
  CommonRefreshControl,
  CurrencySelectionViewContainer,
  SafeAreaFlatList,
  SafeAreaInset,
  SafeAreaLayout,
  Separator,
  useIsDimensions,
  WideBackButton,
  WideListBox,
} from "ui";
import { BlockchainSvg, PlusSvg } from "ui/icons";
import { AddressListItem, AddressListSkeleton } from "./AddressListItem";
import type { useInputAddresses } from "./useInputAddresses";

type Props = ReturnType<typeof useInputAddresses>;

/** The addresses of a wallet. */
export const ReceiveCryptoAddressesScreen = observer(function ReceiveCryptoAddressesScreen({
  addresses,
  showAddressNetwork,
  getIsLoading,
  onRefresh,
  onAddressSelect,
  onNewPress,
  goToChangeNetwork,
  onBackPress,
}: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  const isWide = useIsDimensions("lg");
  const list = (
    <SafeAreaFlatList
      style={styles.list}
      data={addresses}
      keyExtractor={getCompositeId}
      renderItem={({ item }) => (
        <AddressListItem item={item} showNetwork={showAddressNetwork} onPress={() => onAddressSelect(item)} />
      )}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={<AddressListSkeleton itemCount={4} />}
      refreshControl={<CommonRefreshControl getIsRefreshing={getIsLoading} onRefresh={onRefresh} />}
    />
  );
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
      {isWide ? <WideListBox>{list}</WideListBox> : list}
      <SafeAreaLayout insets={SafeAreaInset.BOTTOM} style={styles.bottom}>
        <Button
          title={strings["receiveCryptoScreen.newButton"]}
          variant={ButtonVariant.PrimaryLight}
          color={ButtonColor.Secondary}
          Icon={PlusSvg}
          style={isWide && styles.wideButton}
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
  wideButton: { alignSelf: "center", width: "100%", maxWidth: 345 },
});
