import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View, type ViewStyle } from "react-native";

/** Says that a search finds no coin. */
export const LimitsSettingsEmptySearch = observer(function LimitsSettingsEmptySearch({
  searchValue,
}: {
  searchValue: string;
}) {
  const strings = useStrings();
  return (
    <Block>
      <Title>
        {strings["limitsSettingsScreen.emptySearch.title"].replace("{searchValue}", () => searchValue)}
      </Title>
      <Description>{strings["limitsSettingsScreen.emptySearch.text"]}</Description>
    </Block>
  );
});

const Block = variance(View)(({ mediaQuery }) => ({
  root: {
    gap: 10,
    marginTop: 40,
    marginHorizontal: 30,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { marginTop: 0, marginHorizontal: 10 } }),
  },
}));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 18, textAlign: "center", color: palette.textPrimary },
}));

const Description = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 14, textAlign: "center", color: palette.textAdditional2 },
}));
