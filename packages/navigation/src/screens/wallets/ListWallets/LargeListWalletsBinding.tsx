import { expr } from "common";
import { ScrollView, variance } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { useSendScreenTapAnalytic, useSetTutorialStep } from "ui";
import { GetStartedCard } from "../../../parts";
import { useWalletNavigation } from "../useWalletNavigation";
import { BannerCardButton } from "./BannerCardButton";

/** The start page of the wide layout, with the first steps that a user can take. The wallets are next to it. */
export const LargeListWalletsBinding = observer(function LargeListWalletsBinding() {
  const { walletsState } = useRoot();
  const isWalletsEmpty = expr(() => !walletsState.getWallets()?.length);
  const { onBuyCrypto, onReceivePress, onCurrencyAdd, onExchange } = useWalletNavigation();
  const sendScreenTap = useSendScreenTapAnalytic();
  useSetTutorialStep("buy-tutorial-step-1", !isWalletsEmpty);
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <BannerCardButton
        onBuyCryptoPress={() => {
          sendScreenTap("banner_btn_buy");
          onBuyCrypto();
        }}
      />
      <Cards>
        <Card step="receive" isCounted onPress={onReceivePress} />
        {isWalletsEmpty ? (
          <Card step="createWallet" isCounted onPress={onCurrencyAdd} />
        ) : (
          <Card step="exchange" onPress={onExchange} />
        )}
      </Cards>
    </ScrollView>
  );
});

/** Leaves room for the shadows of the cards. */
const EDGE = 12;

const styles = StyleSheet.create({
  page: { flex: 1, margin: -EDGE },
  content: { flexGrow: 1, gap: 12, padding: EDGE },
});

// The cards wrap if a narrow window doesn't have room for both.
const Cards = variance(View)(() => ({ root: { flexDirection: "row", flexWrap: "wrap", gap: 12 } }));

const Card = variance(GetStartedCard)(() => ({
  root: { flexGrow: 1, flexBasis: 300, width: "auto", height: 134 },
}));
