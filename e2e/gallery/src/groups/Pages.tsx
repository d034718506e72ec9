/*
 * Lays out larger building blocks of pages with fixed content: a centered card, a step of the
 * sending flow, card buttons and the parts of a wallet address row. The theme's palette colors the
 * plain texts and one gradient, so these follow the theme. The handlers are empty, because the
 * samples are about appearance, and nothing on the page changes after a press. Views that fill a
 * page sit inside a Screen, while the smaller parts are placed straight into their Sample.
 */
import { useTheme } from "common/views";
import { Text, View } from "react-native";
import {
  ActionButton,
  AnimatedCardButtonContainer,
  CardButton,
  CenteredCardLayout,
  Divider,
  SendCryptoModal,
  WalletAddressAction,
  WalletAddressActions,
  WalletAddressContainer,
  WalletAddressLabel,
  WalletAddressLabelPress,
  WalletAddressValue,
  WalletAddressValueContainer,
} from "ui";
import { CopySvg, HelpSvg, QrSvg } from "ui/icons";
import { BuySvg, ReceiveSvg } from "ui/images";
import { Sample } from "../Sample";
import { Screen } from "../Screen";

/**
 * 42 characters without a space, so the text has no natural place to break. Together with
 * `numberOfLines={1}` this shows how the value behaves beside the two action buttons when room is
 * short.
 */
const ADDRESS = "bc1qxy2kgdygjrsqtzq2n0yrf2493p83kkfjhx0wlh";

/**
 * The samples favor states that are hard to reach by hand. The sending form is at step 2 of 4, not
 * editable, and shows a long error together with the absence of a commission. The three card
 * buttons cover a custom gradient, the default colors, and a centered column without icon, arrow
 * or handler. The second one starts its animation 200 later than the first, so the two appear in
 * turn.
 */
export function Pages() {
  // Plain Text elements from React Native don't know the app's theme, so each one below that
  // stands in for page content needs its color from here to stay readable on a dark background.
  const { palette } = useTheme();
  // The address row is composed by hand from its parts, in the nesting they are meant for: the
  // value in its own container, followed by the actions, with a divider before each action. Keep
  // this order when adding an action. Icon-only actions carry an accessibility label, since they
  // have no text that could name them.
  return (
    <>
      <Sample title="CenteredCardLayout">
        <Screen>
          <CenteredCardLayout appVersion="1.0.0" onBackPress={() => {}}>
            <Text style={{ padding: 30, color: palette.textMain }}>Enter your PIN</Text>
          </CenteredCardLayout>
        </Screen>
      </Sample>
      <Sample title="SendCryptoModal">
        <Screen height={420}>
          <SendCryptoModal
            isEditable={false}
            stepCurrent={2}
            stepTotal={4}
            error="The amount is larger than your balance after the network's commission"
            getHasNoCommission={() => true}
            onSubmit={() => {}}
          >
            <Text style={{ color: palette.textMain }}>Amount</Text>
          </SendCryptoModal>
        </Screen>
      </Sample>
      <Sample title="CardButton">
        <AnimatedCardButtonContainer>
          <CardButton
            icon={<BuySvg width={40} height={40} />}
            darkIcon={<BuySvg width={40} height={40} />}
            title="Buy crypto"
            description="With a bank card, in a few minutes"
            gradientColors={[palette.orangeGradientBtn, palette.background]}
            onPress={() => {}}
          />
        </AnimatedCardButtonContainer>
        <AnimatedCardButtonContainer delayAnimation={200}>
          <CardButton
            icon={<ReceiveSvg width={40} height={40} />}
            darkIcon={<ReceiveSvg width={40} height={40} />}
            title="Receive crypto"
            description="From another wallet, to an address of your own"
            onPress={() => {}}
          />
        </AnimatedCardButtonContainer>
        <CardButton title="In the middle" description="Without an arrow" isColumn isCenter isHideArrow />
      </Sample>
      <Sample title="WalletAddressContainer">
        <WalletAddressLabelPress accessibilityLabel="About this address">
          <WalletAddressLabel>Address</WalletAddressLabel>
          <HelpSvg width={17} height={17} />
        </WalletAddressLabelPress>
        <WalletAddressContainer accessibilityLabel="Copy">
          <WalletAddressValueContainer>
            <WalletAddressValue numberOfLines={1}>{ADDRESS}</WalletAddressValue>
          </WalletAddressValueContainer>
          <WalletAddressActions>
            <Divider />
            <WalletAddressAction accessibilityLabel="QR code" onPress={() => {}}>
              <QrSvg />
            </WalletAddressAction>
            <Divider />
            <WalletAddressAction accessibilityLabel="Copy" onPress={() => {}}>
              <CopySvg />
            </WalletAddressAction>
          </WalletAddressActions>
        </WalletAddressContainer>
        <View style={{ flexDirection: "row" }}>
          <ActionButton title="Copy" offsetRight />
          <ActionButton title="Share" />
        </View>
      </Sample>
    </>
  );
}
