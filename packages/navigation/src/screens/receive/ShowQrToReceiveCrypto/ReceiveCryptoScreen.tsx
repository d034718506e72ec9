import { LG_BREAKPOINT } from "common";
import { useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View, type ViewStyle } from "react-native";
import { EXTRA_BOTTOM_OFFSET, SafeAreaInset, SafeAreaScrollView, useIsDimensions, WalletHeader } from "ui";
import { ReceiveSvg } from "ui/images";
import { ReceiveAddressType } from "../AddressBlock";
import { AddressTabView } from "./AddressTabView";
import type { useReceiveCryptoScreenProps } from "./useReceiveCryptoScreenProps";

type Props = ReturnType<typeof useReceiveCryptoScreenProps>;

/** Everything about one address: where it lies, what it is for, and the ways to hand it on. */
export const ReceiveCryptoScreen = observer(function ReceiveCryptoScreen({ state, ...props }: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  const isWide = useIsDimensions("lg");
  return (
    <SafeAreaScrollView
      keyboardAvoiding={!isWide}
      insets={SafeAreaInset.BOTTOM}
      extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
    >
      <Page>
        {isWide && (
          <Header>
            <ReceiveSvg color={palette.textMain} />
            <Title accessibilityRole="header">{strings["screenTitle.receive"]}</Title>
          </Header>
        )}
        <Columns>
          <WalletHeader
            walletName={strings["currencyScreen.walletTitle"]}
            cryptoCurrency={state.cryptoCurrency}
            cryptoValue={state.wallet?.total}
            fiatCurrency={state.fiatCurrency}
            fiatValue={state.fiatValue}
            onCurrencyPress={props.onCurrencyPress}
          />
          <ReceiveAddressType
            addressName={state.networkEntry?.name}
            contractType={state.networkEntry?.contract_type}
            addressNameShown={state.hasSeveralNetworks}
            onAddressTypePress={state.hasSeveralNetworks ? props.onAddressTypePress : undefined}
          />
        </Columns>
        <AddressTabView state={state} {...props} />
      </Page>
    </SafeAreaScrollView>
  );
});

const Page = variance(View)(({ palette, mediaQuery, bar }) => ({
  root: mediaQuery<ViewStyle>({
    [LG_BREAKPOINT]: { ...bar(10), gap: 20, padding: 30, backgroundColor: palette.background },
  }),
}));

const Header = variance(View)(() => ({ root: { flexDirection: "row", alignItems: "center", gap: 10 } }));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 18, lineHeight: 22, color: palette.textMain },
}));

const Columns = variance(View)(({ mediaQuery }) => ({
  root: mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { flexDirection: "row", gap: 15 } }),
}));
