import { LG_BREAKPOINT } from "common";
import { useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View, type ViewStyle } from "react-native";
import {
  Button,
  ButtonVariant,
  ContentLayout,
  EXTRA_BOTTOM_OFFSET,
  SafeAreaInset,
  SafeAreaScrollView,
  useIsDimensions,
  WalletHeader,
} from "ui";
import { ReceiveSvg } from "ui/images";
import { ReceiveAddressType } from "../AddressBlock";
import { AddressTabView } from "./AddressTabView";
import { BuyTabView } from "./BuyTabView";
import { ReceiveScreenTabKey, ReceiveTabs } from "./ReceiveTabs";
import type { useReceiveCryptoScreenProps } from "./useReceiveCryptoScreenProps";

type Props = ReturnType<typeof useReceiveCryptoScreenProps>;

/** Everything about one address: where it lies, the ways to hand it on, and buying into it. */
export const ReceiveCryptoScreen = observer(function ReceiveCryptoScreen({
  activeTab,
  onTabChange,
  ...props
}: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  const isWide = useIsDimensions("lg");
  const { state, buyState } = props;
  const isBuying = activeTab === ReceiveScreenTabKey.Buy;
  const tabs = buyState.isDepositAllowed && (
    <ReceiveTabs activeTab={activeTab} onTabPress={onTabChange} isWide={isWide} />
  );
  const nextButton = isBuying && (
    <Button
      variant={ButtonVariant.Primary}
      title={strings.nextButton}
      disabled={buyState.disabled}
      style={isWide && { alignSelf: "center", width: "100%", maxWidth: 345 }}
      onPress={buyState.onSubmit}
    />
  );
  const page = (
    <Page>
      {isWide && (
        <Header>
          <ReceiveSvg color={palette.textMain} />
          <Title accessibilityRole="header">{strings["screenTitle.receive"]}</Title>
          {tabs}
        </Header>
      )}
      {!isWide && tabs}
      <Columns>
        {!(isBuying && buyState.isBalanceHidden) && (
          <WalletHeader
            walletName={strings["currencyScreen.walletTitle"]}
            cryptoCurrency={state.cryptoCurrency}
            cryptoValue={state.wallet?.total}
            fiatCurrency={state.fiatCurrency}
            fiatValue={state.fiatValue}
            onCurrencyPress={props.onCurrencyPress}
          />
        )}
        <ReceiveAddressType
          addressName={state.networkEntry?.name}
          contractType={state.networkEntry?.contract_type}
          addressNameShown={state.hasSeveralNetworks}
          onAddressTypePress={state.hasSeveralNetworks ? props.onAddressTypePress : undefined}
        />
      </Columns>
      {isBuying ? <BuyTabView {...props} /> : <AddressTabView {...props} />}
      {isWide && nextButton}
    </Page>
  );
  return isWide ? (
    <SafeAreaScrollView insets={SafeAreaInset.BOTTOM} extra={{ bottom: EXTRA_BOTTOM_OFFSET }}>
      {page}
    </SafeAreaScrollView>
  ) : (
    <ContentLayout buttonContent={nextButton}>{page}</ContentLayout>
  );
});

const Page = variance(View)(({ palette, mediaQuery, bar }) => ({
  root: mediaQuery<ViewStyle>({
    [LG_BREAKPOINT]: { ...bar(10), gap: 20, padding: 30, backgroundColor: palette.background },
  }),
}));

const Header = variance(View)(() => ({
  root: { flexDirection: "row", alignItems: "center", gap: 10, minHeight: 40 },
}));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 18, lineHeight: 22, color: palette.textMain },
}));

const Columns = variance(View)(({ mediaQuery }) => ({
  root: mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { flexDirection: "row", gap: 15 } }),
}));
