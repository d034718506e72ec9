/*
 * Shows a currency with its balance, wallet name and fiat value in a pressable strip, and fills in
 * the parts as they load. Without `cryptoCurrency`, the logo and both lines are placeholders and
 * the strip is marked as busy. After that, only the fiat value can still have a placeholder,
 * because it may arrive later than the rest.
 */
import { formatFiatValue, LG_BREAKPOINT } from "common";
import { TouchableOpacity, useTheme, variance } from "common/views";
import { type CurrencyDescription, useBalanceCryptoValue } from "core";
import { observer } from "mobx-react-lite";
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { BaseSkeleton, CurrencyCircleLogo, MoneyText, SkeletonColor } from "../../controls";
import type { Icon as IconType } from "../../icons";

interface Props {
  /** `undefined` until it has been loaded. */
  cryptoCurrency?: CurrencyDescription;
  /**
   * If it is missing or empty, the header shows the balance of "0".
   */
  cryptoValue?: string;
  walletName?: string;
  fiatCurrency?: CurrencyDescription;
  /**
   * Shown only together with `fiatCurrency`. While either is missing, a placeholder takes its
   * place, or nothing if `hasNoPrice` is true.
   */
  fiatValue?: string;
  /** Whether the currency has no known price. */
  hasNoPrice?: boolean;
  /**
   * Drawn at the right end of the strip, also while the currency is loading.
   */
  Icon?: IconType;
  onCurrencyPress: () => void;
  /** Whether the header fills the remaining space of its parent in the wide layout. */
  forceExpand?: boolean;
}

/** Shows the wallet that a screen is about. Pressing it lets the user choose another one. */
export const WalletHeader = observer(function WalletHeader({
  cryptoCurrency,
  cryptoValue,
  walletName,
  fiatCurrency,
  fiatValue,
  hasNoPrice = false,
  Icon,
  onCurrencyPress,
  forceExpand = true,
}: Props) {
  const { palette } = useTheme();
  // Hooks must run in the same order on every render, so call this one even while the currency is
  // loading. The fallbacks give it valid input, and its result isn't shown until the currency is
  // there.
  const balance = useBalanceCryptoValue(cryptoValue || "0", cryptoCurrency?.fractionDigits);
  return (
    <Strip forceExpand={forceExpand} accessibilityState={{ busy: !cryptoCurrency }} onPress={onCurrencyPress}>
      <Logo>
        {cryptoCurrency ? (
          <CurrencyCircleLogo code={cryptoCurrency.code} size={40} />
        ) : (
          <BaseSkeleton width={40} height={40} isRounded />
        )}
      </Logo>
      {cryptoCurrency ? (
        <Lines>
          <Line>
            <Name numberOfLines={1}>{cryptoCurrency.name} </Name>
            <Balance>
              {balance} {cryptoCurrency.code}
            </Balance>
          </Line>
          <Line>
            <Details numberOfLines={2}>{walletName}</Details>
            {fiatCurrency && fiatValue !== undefined ? (
              <Worth>
                {formatFiatValue(fiatValue)} {fiatCurrency.code}
              </Worth>
            ) : (
              !hasNoPrice && <BaseSkeleton width={105} height={20} gap={5} />
            )}
          </Line>
        </Lines>
      ) : (
        <Lines>
          <BaseSkeleton width={55} height={20} gap={5} />
          <BaseSkeleton width={85} height={15} color={SkeletonColor.Light} />
        </Lines>
      )}
      {Icon && <Icon color={palette.uiAdditional1} style={{ marginLeft: 15 }} />}
    </Strip>
  );
});

/**
 * The logo of 40, the padding of 15 and the border of 1 above and below add up to the minimum
 * height: 40 + 30 + 2 = 72. Taller texts can still stretch the strip.
 */
const Strip = variance(TouchableOpacity)(({ palette, mediaQuery }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 72,
    padding: 15,
    borderColor: palette.uiSecondary,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    backgroundColor: palette.uiPrimary,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { borderWidth: 1, borderRadius: 8 } }),
  },
  forceExpand: mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { flex: 1, minWidth: 250 } }),
}));

const Logo = variance(View)(() => ({ root: { marginRight: 5 } }));

const Lines = variance(View)(() => ({ root: { flex: 1, justifyContent: "space-between" } }));

const Line = variance(View)(() => ({
  root: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
}));

/**
 * Shared by both amounts. The automatic margin pushes them to the right edge, even if the text on
 * the left is short. Digits of equal width keep an amount from shifting when it changes.
 */
const FIGURE: TextStyle = { marginLeft: "auto", textAlign: "right", fontVariant: ["tabular-nums"] };

/**
 * Shrinks and is cut off after one line, so that a long name leaves room for the balance.
 */
const Name = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), flexShrink: 1, fontSize: 16, color: palette.textPrimary },
}));

const Balance = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), ...FIGURE, fontSize: 14, color: palette.textSecondary },
}));

/**
 * Shrinks like the name, but may wrap to a second line before it is cut off.
 */
const Details = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), flexShrink: 1, fontSize: 13, color: palette.textAdditional2 },
}));

const Worth = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), ...FIGURE, fontSize: 13, color: palette.textAdditional2 },
}));
