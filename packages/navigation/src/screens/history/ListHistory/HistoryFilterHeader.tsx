/*
 * Summarises the active filter as a row of chips for currency, transaction kind and dates, next to
 * a button that opens the filters. The kind chip is always present, while the other two depend on
 * their props. If space is short and all three are shown, the kind shrinks to its icon. In the
 * wide layout, a title with an icon joins the bar.
 */
import { expr, LG_BREAKPOINT } from "common";
import { TouchableOpacity, useTheme, variance } from "common/views";
import { TransactionFilterKind, useRoot, useStrings } from "core";
import dayjs from "dayjs";
import { observer } from "mobx-react-lite";
import { Text, View, type ViewStyle } from "react-native";
import {
  CurrencyCircleLogo,
  Heading,
  TransactionFilterIcon,
  transactionKindLabels,
  useIsDimensions,
} from "ui";
import { FilterSvg, HistorySvg } from "ui/icons";

interface Props {
  /**
   * Without a code, the currency chip is left out.
   */
  currencyCode?: string;
  transactionFilterKind?: TransactionFilterKind;
  /**
   * A timestamp in milliseconds. Without it, the date chip is hidden, even though `to` always has
   * a value.
   */
  from?: number;
  to: number;
  onFiltersPress: () => void;
}

/** The minimum window width that leaves room for the text of every chip. */
const ROOMY = 500;

/** Shows which transactions are in the list, and opens the filters. */
export const HistoryFilterHeader = observer(function HistoryFilterHeader({
  currencyCode,
  transactionFilterKind = TransactionFilterKind.All,
  from,
  to,
  onFiltersPress,
}: Props) {
  const strings = useStrings();
  const { windowDimensionsState } = useRoot();
  const { palette } = useTheme();
  const isWide = useIsDimensions("lg");
  const isRoomy = expr(() => windowDimensionsState.window.width >= ROOMY);
  // The kind loses its text only when the window is narrower than 500 and both other chips are
  // shown. At a width of 400 with BTC and a start date, the icon stands alone; without the date,
  // the text returns.
  const isKindNamed = isRoomy || from === undefined || currencyCode === undefined;
  // Also serves as the icon's accessibility label when the text is hidden, so that screen readers
  // still announce the kind.
  const kindName = strings[transactionKindLabels[transactionFilterKind]];
  return (
    <Bar>
      {isWide && (
        <TitleRow>
          <HistorySvg color={palette.primary} secondColor={palette.background} />
          <Title>{strings["screenTitle.history"]}</Title>
        </TitleRow>
      )}
      <Frame>
        <Chips>
          {currencyCode !== undefined && (
            <Chip>
              <CurrencyCircleLogo code={currencyCode} size={22} />
              <ChipText>{currencyCode}</ChipText>
            </Chip>
          )}
          <Chip>
            <TransactionFilterIcon
              kind={transactionFilterKind}
              size={24}
              accessibilityLabel={isKindNamed ? undefined : kindName}
            />
            {isKindNamed && <ChipText>{kindName}</ChipText>}
          </Chip>
          {from !== undefined && (
            <Chip>
              <ChipText>
                {formatDay(from)}-{formatDay(to)}
              </ChipText>
            </Chip>
          )}
        </Chips>
        <TouchableOpacity
          testID="filter_trans_btn"
          accessibilityLabel={strings["screenTitle.filters"]}
          hitSlop={15}
          onPress={onFiltersPress}
        >
          <FilterSvg color={palette.info} />
        </TouchableOpacity>
      </Frame>
    </Bar>
  );
});

/**
 * Uses the device's time zone, so 5 December 2024 becomes 05/12/24 there.
 */
function formatDay(date: number): string {
  return dayjs(date).format("DD/MM/YY");
}

/**
 * Has no style of its own below the breakpoint, where the title is absent and the frame takes the
 * full width.
 */
const Bar = variance(View)(({ mediaQuery }) => ({
  root: mediaQuery<ViewStyle>({
    [LG_BREAKPOINT]: {
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "space-between",
      gap: 15,
      marginBottom: 20,
    },
  }),
}));

const TitleRow = variance(View)(() => ({ root: { flexDirection: "row", alignItems: "center", gap: 10 } }));

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 18, color: palette.textMain },
}));

/**
 * Lines above and below in the narrow layout become a rounded box in the wide one, which may
 * shrink to leave room for the title.
 */
const Frame = variance(View)(({ palette, mediaQuery }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    gap: 15,
    minHeight: 50,
    paddingHorizontal: 15,
    paddingVertical: 8,
    borderColor: palette.uiSecondary,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { borderWidth: 1, borderRadius: 8, flexShrink: 1 } }),
  },
}));

/**
 * Growing pushes the filter button to the far edge in the narrow layout. In the wide one, the
 * frame fits its content instead. Chips that don't fit on one line wrap to the next.
 */
const Chips = variance(View)(({ mediaQuery }) => ({
  root: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: 15,
    rowGap: 5,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { flexGrow: 0 } }),
  },
}));

const Chip = variance(View)(() => ({ root: { flexDirection: "row", alignItems: "center", gap: 6 } }));

/**
 * The line height equals the size of the kind icon, so that chip is as tall with its text as
 * without it. Tabular digits keep dates evenly wide.
 */
const ChipText = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    fontSize: 14,
    lineHeight: 24,
    fontVariant: ["tabular-nums"],
    color: palette.textMain,
  },
}));
