import { useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { StyleSheet, Text, View } from "react-native";
import {
  Button,
  ButtonColor,
  ButtonIconPosition,
  ButtonVariant,
  EXTRA_BOTTOM_OFFSET,
  SafeAreaInset,
  SafeAreaScrollView,
  WalletHeader,
} from "ui";
import { ArrowRightBigSVG, SendSvg } from "ui/icons";
import { LgSendCommentInput, SendAddressInput, SendAmountInput, useSendErrors } from "../form";
import type { SendForm } from "./useSendForm";

interface Props {
  form: SendForm;
  onCurrencyPress: () => void;
}

/** The first step of a withdrawal in the wide layout. */
export const LgSendScreen = observer(function LgSendScreen({ form, onCurrencyPress }: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  const { state, onNetworkPress, onScanPress, onSubmit } = form;
  const errors = useSendErrors(state);
  return (
    <SafeAreaScrollView insets={SafeAreaInset.BOTTOM} extra={{ bottom: EXTRA_BOTTOM_OFFSET }}>
      <Card>
        <Header>
          <SendSvg width={22} height={22} color={palette.foreground} />
          <Title accessibilityRole="header">{strings["screenTitle.sendCrypto"]}</Title>
        </Header>
        <WalletHeader
          cryptoCurrency={state.cryptoCurrency}
          cryptoValue={state.wallet?.total}
          walletName={strings["sendCrypto.walletName"]}
          fiatCurrency={state.fiatCurrency}
          fiatValue={state.fiatTotal}
          forceExpand={false}
          onCurrencyPress={onCurrencyPress}
        />
        <SendAddressInput state={state} onNetworkPress={onNetworkPress} onScanPress={onScanPress} />
        <Row>
          <Column>
            <SendAmountInput state={state} />
          </Column>
          <Column>
            <LgSendCommentInput state={state} />
          </Column>
        </Row>
        <Bottom>
          <Button
            testID="send-next-btn"
            title={strings["SendCrypto.Button.Continue"]}
            variant={ButtonVariant.Highlighted}
            color={ButtonColor.Secondary}
            Icon={ArrowRightBigSVG}
            iconPosition={ButtonIconPosition.Right}
            disabled={!state.isLoaded || errors.first !== undefined}
            isLoading={state.isSubmitting}
            style={styles.button}
            onPress={onSubmit}
          />
        </Bottom>
      </Card>
    </SafeAreaScrollView>
  );
});

const Card = variance(View)(({ palette }) => ({
  root: {
    flexGrow: 1,
    gap: 25,
    paddingTop: 30,
    paddingBottom: 20,
    paddingHorizontal: 30,
    borderRadius: 10,
    backgroundColor: palette.background,
  },
}));

const Header = variance(View)(() => ({ root: { flexDirection: "row", alignItems: "center", gap: 10 } }));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 18, color: palette.textMain },
}));

const Row = variance(View)(() => ({ root: { flexDirection: "row", gap: 20 } }));

const Column = variance(View)(() => ({ root: { flex: 1 } }));

const Bottom = variance(View)(() => ({
  root: { flexGrow: 1, alignItems: "center", justifyContent: "flex-end" },
}));

const styles = StyleSheet.create({ button: { width: "100%", maxWidth: 345 } });
