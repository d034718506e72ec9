/*
 * Draws a pressable row for one wallet: a header with the currency and, after a change, a warning,
 * followed by a block for the daily and the monthly limit. Each block combines the formatted
 * amount with the progress bar that the detail view also uses. The row keeps no state and leaves
 * the reaction to a press to its caller.
 */
import type { WalletLimit } from "api";
import { formatCryptoValue } from "common";
import { useTheme, variance } from "common/views";
import { type CurrencyDescription, type TextKey, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { CurrencyCircleLogo, MoneyText, TouchableListItem } from "ui";
import { ArrowRightSvg, WarningSvg } from "ui/icons";
import { WalletLimitProgressBar } from "../figures";
import type { WalletLimitsItemData } from "../limitItems";
import { getRowCornerStyle, type RowPlace } from "./getRowCornerStyle";

interface Props extends RowPlace {
  data: WalletLimitsItemData;
  onPress: () => void;
}

/** A wallet that has limits. */
export const WalletLimitItem = observer(function WalletLimitItem({ data, onPress, ...place }: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  // Either limit may be missing, and then its block is left out. With neither, the row consists of
  // the header alone.
  const { currency, dailyLimit, monthlyLimit, hasChanged } = data;
  return (
    <TouchableListItem
      onPress={onPress}
      accessibilityRole="button"
      style={[{ padding: 15, backgroundColor: palette.uiAdditional2 }, getRowCornerStyle(place)]}
    >
      <Row>
        <Header>
          <CurrencyCircleLogo code={currency.code} size={22} />
          <Name numberOfLines={1}>{currency.name}</Name>
          {hasChanged && (
            <Changed>
              <WarningSvg width={13} height={13} color={palette.error} />
              <ChangedText>{strings["limitsSettingsScreen.limitChanged"]}</ChangedText>
            </Changed>
          )}
          <ArrowRightSvg color={palette.uiMain} style={{ marginLeft: "auto" }} />
        </Header>
        {dailyLimit && (
          <LimitPeriod title="limitsSettingsScreen.limitDaily" limit={dailyLimit} currency={currency} />
        )}
        {monthlyLimit && (
          <LimitPeriod title="limitsSettingsScreen.limitMonthly" limit={monthlyLimit} currency={currency} />
        )}
      </Row>
    </TouchableListItem>
  );
});

/**
 * The text gives the whole limit, while the bar shows what is left of it. With a limit of 100 and
 * 70 used, the text says 100 and the bar is 30 percent wide.
 */
const LimitPeriod = observer(function LimitPeriod({
  title,
  limit: { limit, accrued },
  currency: { code, fractionDigits },
}: {
  title: TextKey;
  limit: WalletLimit;
  currency: CurrencyDescription;
}) {
  const strings = useStrings();
  return (
    <Period>
      <Label>
        {`${strings[title]}${strings.colon} `}
        <Amount>{`${formatCryptoValue(limit, fractionDigits)} ${code}`}</Amount>
      </Label>
      <WalletLimitProgressBar total={limit} value={accrued} />
    </Period>
  );
});

/**
 * Stacks the header and the limits vertically despite its name, because views in React Native are
 * columns unless `flexDirection` says otherwise.
 */
const Row = variance(View)(() => ({ root: { flex: 1, gap: 10 } }));

const Header = variance(View)(() => ({ root: { flexDirection: "row", alignItems: "center", gap: 10 } }));

/**
 * The name doesn't shrink in favour of the warning beside it, but it gets at most 60% of the
 * header. A longer name is cut off after one line, so that the warning and the arrow keep some
 * room.
 */
const Name = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    flexShrink: 0,
    maxWidth: "60%",
    fontSize: 16,
    lineHeight: 22,
    color: palette.textPrimary,
  },
}));

/** This text wraps if the currency's name doesn't leave enough room for it. */
const Changed = variance(View)(() => ({
  root: { flex: 1, flexDirection: "row", alignItems: "center", justifyContent: "flex-end", gap: 5 },
}));

/**
 * Text in React Native doesn't shrink by default. Without `flexShrink`, a long translation would
 * run past its box instead of wrapping next to the icon.
 */
const ChangedText = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), flexShrink: 1, fontSize: 12, color: palette.error },
}));

const Period = variance(View)(() => ({ root: { gap: 5 } }));

const Label = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 13, lineHeight: 18, color: palette.textAdditional2 },
}));

/**
 * Sits inside `Label` and sets the amount apart from the period's name by weight and colour.
 */
const Amount = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), fontSize: 13, color: palette.textPrimary },
}));
