/*
 * Lays out the start page for wide windows: a banner for buying above two cards with further
 * steps. It keeps no state, and the caller supplies the handlers and says whether there are
 * wallets. That answer decides the second card, which offers either to create a wallet or to
 * exchange.
 */
import { ScrollView, useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSendScreenTapAnalytic } from "ui";
import CashAndBitcoinSvg from "ui/assets/cash-and-bitcoin.svg";
import { FirstStepCard } from "../../../parts";
import { BannerCardButton } from "./BannerCardButton";

interface Props {
  /**
   * True swaps the exchange card for the one that creates a wallet.
   */
  isWalletsEmpty: boolean;
  onBuyCryptoPress: () => void;
  onReceivePress: () => void;
  onAddWallet: () => void;
  onExchange: () => void;
}

/** The first steps with crypto-currencies. */
export const WalletsScreenLarge = observer(function WalletsScreenLarge({
  isWalletsEmpty,
  onBuyCryptoPress,
  onReceivePress,
  onAddWallet,
  onExchange,
}: Props) {
  const { palette } = useTheme();
  const sendScreenTap = useSendScreenTapAnalytic();
  return (
    <Page>
      <BannerCardButton
        testID="Banner_Buy_Crypto"
        icon={<CashAndBitcoinSvg width="100%" height="100%" />}
        gradientColors={[palette.orangeGradientBtn, palette.background]}
        buyCryptoTestId="banner_btn_buy"
        onBuyCryptoPress={() => {
          // Reports the tap before the handler runs, as the handler may leave this screen.
          sendScreenTap("banner_btn_buy");
          onBuyCryptoPress();
        }}
      />
      <Cards>
        <Card step="receive" isCounted onPress={onReceivePress} />
        {isWalletsEmpty ? (
          <Card step="createWallet" isCounted onPress={onAddWallet} />
        ) : (
          <Card step="exchange" onPress={onExchange} />
        )}
      </Cards>
    </Page>
  );
});

/** Scrolls in low windows. The edge leaves room for the shadows of the cards. */
function Page({ children }: { children: ReactNode }) {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  );
}

/**
 * Used twice with opposite signs: the margin of -12 widens the scroll area and the padding of 12
 * moves the content back. Changing only one of them would shift the cards or cut off their
 * shadows.
 */
const EDGE = 12;

const styles = StyleSheet.create({
  page: { flex: 1, margin: -EDGE },
  content: { flexGrow: 1, gap: 12, padding: EDGE },
});

// One below the other where a narrow window has no room for two.
const Cards = variance(View)(() => ({ root: { flexDirection: "row", flexWrap: "wrap", gap: 12 } }));

/**
 * Two cards fit side by side from a width of 612, which is 300 + 12 + 300. Below that they wrap,
 * and each grows to the full width.
 */
const Card = variance(FirstStepCard)(() => ({
  root: { flexGrow: 1, flexBasis: 300, width: "auto", height: 134 },
}));
