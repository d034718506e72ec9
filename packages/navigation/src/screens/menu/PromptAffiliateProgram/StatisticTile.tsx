import { LG_BREAKPOINT } from "common";
import { useTheme, variance } from "common/views";
import { type TextKey, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View, type ViewStyle } from "react-native";
import { MoneyText, useIsDimensions } from "ui";
import type { Icon } from "ui/icons";

interface Props {
  Icon: Icon;
  /** A picture in the corner, which is only shown in wide windows. */
  Background: Icon;
  title: TextKey;
  value: string;
}

/** One of the numbers in the affiliate statistics. */
export const StatisticTile = observer(function StatisticTile({ Icon, Background, title, value }: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  const isWide = useIsDimensions("lg");
  return (
    <Tile>
      {isWide && <Background style={{ position: "absolute", top: 0, right: 0 }} />}
      <Icon color={palette.primary} />
      <Title>{strings[title]}</Title>
      <Value>{value}</Value>
    </Tile>
  );
});

const Tile = variance(View)(({ palette, mediaQuery }) => ({
  root: {
    flexGrow: 1,
    flexShrink: 1,
    // On the phone, tiles that are next to each other have the same width, regardless of their texts.
    ...mediaQuery<ViewStyle>({ 0: { flexBasis: "40%" }, [LG_BREAKPOINT]: { flexBasis: "auto" } }),
    justifyContent: "center",
    overflow: "hidden",
    gap: 6,
    padding: 15,
    borderWidth: 1,
    borderColor: palette.uiSecondary,
    borderRadius: 10,
  },
}));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 14, lineHeight: 18, color: palette.textAdditional1 },
}));

const Value = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 18, lineHeight: 22, color: palette.textPrimary },
}));
