/*
 * Turns the outcome of a payment into one card, with a picture, a headline, a line of text and
 * buttons. Whether `error` is set decides all of these together: a success shows the amount, the
 * recipient and the way onward, while a failure shows fixed texts with buttons to go back or
 * contact support. The layout follows the window width in two ways, through
 * `useIsDimensions("lg")` in the components and through `LG_BREAKPOINT` in the styles, so both
 * have to switch at the same width.
 */
import { LG_BREAKPOINT } from "common";
import { useTheme, variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import {
  BaseSkeleton,
  Button,
  ButtonColor,
  ButtonVariant,
  Heading,
  LiveRegion,
  MoneyText,
  PageButton,
  PageCard,
  useAnnounceOnMount,
  useGoToSupport,
  useIsDimensions,
} from "ui";
import { ReceiptDarkErrorSvg, ReceiptDarkSvg, ReceiptErrorSvg, ReceiptSvg } from "ui/images";
import { useAppNavigation } from "../../appNavigation";
import { GetStartedCard } from "../currencyPicker";
import { RecipientAddress } from "./RecipientAddress";

interface Props {
  /** Only visible in wide windows. On the phone, the navigation bar has its own title. */
  title: string;
  /** The paid amount. `undefined` until the app knows how to format it. */
  paymentValue?: string;
  /**
   * The line below the amount. A failed payment shows a general description instead.
   */
  paymentText: string;
  /**
   * Only shown after a success. If it is undefined, the recipient box is left out.
   */
  addressTo?: string;
  /** The network of `addressTo`. */
  network?: string;
  /**
   * Handed on to `RecipientAddress`, which has no copy button without it.
   */
  onCopy?: (address: string) => void;
  /** Set if the payment has failed. */
  error?: string;
}

const PICTURE = 120;

/** Shows the result of a payment. */
export const CryptoSuccessScreen = observer(function CryptoSuccessScreen(props: Props) {
  const { title, error, paymentValue, paymentText, addressTo, network, onCopy } = props;
  const { isDark } = useRoot().appearance;
  const strings = useStrings();
  const { palette } = useTheme();
  const isWide = useIsDimensions("lg");
  // Only the presence of `error` counts, because its text is never displayed here. An empty string
  // is treated as a success.
  const isError = Boolean(error);
  // Stays undefined only while a successful payment has no formatted amount yet. The skeleton
  // below then takes the place of the headline. A failure doesn't wait for the amount.
  const headline = isError ? strings["screenTitle.sentError"] : paymentValue;
  const text = isError ? strings["sendCrypto.error.description"] : paymentText;
  // Joins both texts into one announcement, so that "5 BTC" and "Sent" become "5 BTC. Sent".
  // Without a headline, the hook gets the undefined value itself, not a sentence that begins with
  // "undefined".
  useAnnounceOnMount(headline && `${headline}. ${text}`);
  // The outcome is chosen first, then the theme. For example, a failed payment in dark mode gets
  // `ReceiptDarkErrorSvg`.
  const Picture = isError
    ? isDark
      ? ReceiptDarkErrorSvg
      : ReceiptErrorSvg
    : isDark
      ? ReceiptDarkSvg
      : ReceiptSvg;
  return (
    <PageCard style={isWide && styles.wide}>
      {isWide && <Title>{title}</Title>}
      <Result>
        <Picture width={PICTURE} height={PICTURE} />
        <Texts>
          <Message>
            <View testID="send-success-text">
              {headline === undefined ? (
                <BaseSkeleton width={200} height={20} />
              ) : (
                <Headline style={isError && { color: palette.error }}>{headline}</Headline>
              )}
            </View>
            <Line testID="exchange-success-text">{text}</Line>
          </Message>
          {!isError && addressTo !== undefined && (
            <RecipientAddress address={addressTo} network={network} onCopy={onCopy} />
          )}
        </Texts>
      </Result>
      {isError ? <ErrorActions /> : <SuccessActions />}
    </PageCard>
  );
});

/**
 * Offers a next step after a success: the card opens the prompt for choosing a currency on its
 * "buy" tab, and the button leads home.
 */
const SuccessActions = observer(function SuccessActions() {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  return (
    <Actions>
      <View>
        <GetStartedCard
          step="buy"
          onPress={() => appNavigation.open("PromptCryptoToReceive", { activeTab: "buy" })}
        />
      </View>
      <PageButton
        testID="success_submit"
        title={strings["sendCrypto.success.submit"]}
        onPress={appNavigation.home}
      />
    </Actions>
  );
});

/**
 * Stacks the two buttons on the phone. In wide windows, `styles.row` and `styles.half` put them
 * side by side.
 */
const ErrorActions = observer(function ErrorActions() {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const goToSupport = useGoToSupport();
  const isWide = useIsDimensions("lg");
  return (
    <Actions style={isWide && styles.row}>
      <Button
        testID="go_back_button"
        title={strings["GoBack.text"]}
        variant={ButtonVariant.Highlighted}
        color={ButtonColor.Secondary}
        style={isWide && styles.half}
        onPress={appNavigation.back}
      />
      <Button
        testID="contact_support"
        title={strings["authErrorScreen.contactSupport"]}
        variant={ButtonVariant.PrimaryLight}
        color={ButtonColor.Secondary}
        style={isWide && styles.half}
        onPress={goToSupport}
      />
    </Actions>
  );
});

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 18, textAlign: "center", color: palette.textMain },
}));

/**
 * On the phone, the picture stands above the texts without a frame. From the breakpoint on, the
 * same elements form a row inside a filled panel.
 */
const Result = variance(View)(({ palette, mediaQuery }) => ({
  root: {
    alignItems: "center",
    gap: 18,
    ...mediaQuery<ViewStyle>({
      [LG_BREAKPOINT]: {
        flexDirection: "row",
        gap: 33,
        width: "100%",
        maxWidth: 560,
        minHeight: 185,
        paddingVertical: 20,
        paddingHorizontal: 33,
        borderRadius: 20,
        backgroundColor: palette.uiPrimary,
      },
    }),
  },
}));

/**
 * In the row, `flex: 1` gives the texts the width that the picture leaves over. With a panel of
 * 560, that is 560 - 2 × 33 padding - 120 picture - 33 gap = 341.
 */
const Texts = variance(View)(({ mediaQuery }) => ({
  root: {
    alignItems: "center",
    gap: 10,
    maxWidth: "100%",
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { flex: 1, alignItems: "flex-start" } }),
  },
}));

/**
 * Wraps the headline and the line of text in a live region, so that an amount that arrives late is
 * part of it. The recipient's address stays outside.
 */
const Message = variance(LiveRegion)(({ mediaQuery }) => ({
  root: {
    alignItems: "center",
    gap: 10,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { alignItems: "flex-start" } }),
  },
}));

const Headline = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 24, lineHeight: 30, color: palette.primary },
}));

/**
 * The maximum width keeps the centred text in short lines on the phone. Next to the picture, the
 * text is aligned to the left and may be wider.
 */
const Line = variance(MoneyText)(({ palette, fontByWeight, mediaQuery }) => ({
  root: {
    ...fontByWeight("400"),
    maxWidth: 280,
    fontSize: 15,
    lineHeight: 21,
    textAlign: "center",
    color: palette.textMain,
    ...mediaQuery<TextStyle>({ [LG_BREAKPOINT]: { maxWidth: 345, textAlign: "left" } }),
  },
}));

/**
 * On the phone, the buttons take up the remaining height, and `space-between` pushes the last one
 * to the bottom. In wide windows they keep their own height, and their maximum width matches that
 * of `Result`.
 */
const Actions = variance(View)(({ mediaQuery }) => ({
  root: {
    flexGrow: 1,
    justifyContent: "space-between",
    gap: 20,
    width: "100%",
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { flexGrow: 0, maxWidth: 560 } }),
  },
}));

/**
 * Applied only when `isWide` is true. `half` lets both error buttons share the row equally: at the
 * full 560 with a gap of 20, each is 270 wide.
 */
const styles = StyleSheet.create({
  wide: { alignItems: "center", justifyContent: "space-between" },
  row: { flexDirection: "row" },
  half: { flex: 1 },
});
