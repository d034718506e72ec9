/*
 * Shows the title of the wallet list with the number of wallets, or a placeholder bar until the
 * number is known. With `onPress`, the title is a button with an arrow that names the current
 * filter. Without it, the title is plain text.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { type TextKey, useStrings, type WalletsFilterOption } from "core";
import { observer } from "mobx-react-lite";
import { Text } from "react-native";
import { BaseSkeleton } from "ui";
import { ArrowDownWideSvg } from "ui/icons";

interface Props {
  getWalletCount: () => number | undefined;
  selectedFilterOption: WalletsFilterOption;
  onPress?: () => void;
}

/**
 * The type requires a title for every filter option, including "unset", which the list of options
 * doesn't offer.
 */
const TITLES: Readonly<Record<WalletsFilterOption, TextKey>> = {
  all: "coinFilter.All",
  positive_funds: "coinFilter.withFunds",
  unset: "walletsScreen.currencyListTitle",
};

export const WalletListTitle = observer(function WalletListTitle({
  getWalletCount,
  selectedFilterOption,
  onPress,
}: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  // Only `undefined` means that the wallets are still loading. A count of 0 is shown as a number.
  const count = getWalletCount();
  // Without `onPress` the user couldn't change the filter, so the title must not name one:
  // "positive_funds" is then shown as "All coins". The test ID further down also needs `onPress`,
  // since `option` is "all" in this case too.
  const option = onPress ? selectedFilterOption : "all";
  return (
    <Area disabled={!onPress} accessibilityRole={onPress ? "button" : "none"} onPress={onPress}>
      {count === undefined ? (
        <BaseSkeleton width={120} height={20} style={{ borderRadius: 10 }} />
      ) : (
        <>
          <Title testID={onPress && option === "all" ? "main_coins_filter" : undefined}>
            {strings[TITLES[option]]}
            <Count>{`\u00A0\u00A0${count}`}</Count>
          </Title>
          {onPress && <ArrowDownWideSvg width={22} height={17} color={palette.uiSecondary} />}
        </>
      )}
    </Area>
  );
});

const Area = variance(TouchableOpacity)(() => ({
  root: { flex: 1, flexDirection: "row", alignItems: "center", minHeight: 50 },
}));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), flexShrink: 1, fontSize: 18, lineHeight: 22, color: palette.textMain },
}));

const Count = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    fontSize: 14,
    fontVariant: ["tabular-nums"],
    color: palette.textAdditional3,
  },
}));
