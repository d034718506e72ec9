/*
 * Draws one filter as a row that can be pressed, with an icon, a title and an optional second
 * line. The width of the window selects one of two forms: a full-width row below a heading, or a
 * bordered box that shares its line with others. The styled parts below have a `root` style, and
 * some add a style for the flag of the same name, such as `isWide`.
 */
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactElement } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Heading, MoneyText, TouchableListItem, useIsDimensions } from "ui";
import { ArrowDownWideSvg, ArrowRightSvg, type Icon } from "ui/icons";

interface Props {
  /** Only shown in the phone layout, above the row. Screen readers announce it in both layouts. */
  heading: string;
  icon: ReactElement;
  title: string;
  /**
   * The second line is left out only if this is `undefined`. An empty string would still render
   * it.
   */
  text?: string;
  testID: string;
  onPress: () => void;
}

/** A filter with its current value. */
export const FilterItem = observer(function FilterItem({
  heading,
  icon,
  title,
  text,
  testID,
  onPress,
}: Props) {
  const strings = useStrings();
  const isWide = useIsDimensions("lg");
  return (
    <View style={isWide && styles.cell}>
      {!isWide && <ItemHeading>{heading + strings.colon}</ItemHeading>}
      <Row
        testID={testID}
        isWide={isWide}
        Icon={isWide ? SmallArrow : ArrowRightSvg}
        accessibilityLabel={`${heading}: ${title}`}
        onPress={onPress}
      >
        {icon}
        <Texts>
          <Title>{title}</Title>
          {text !== undefined && <Description>{text}</Description>}
        </Texts>
      </Row>
    </View>
  );
});

/**
 * The size comes after the spread, so it wins over a size in `props`.
 */
const SmallArrow: Icon = (props) => <ArrowDownWideSvg {...props} width={22} height={22} />;

const ItemHeading = variance(Heading)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), padding: 15, fontSize: 16, color: palette.textMain },
}));

/**
 * The full-width row needs lines only above and below. In the wide layout the row is a separate
 * box, so `isWide` adds the sides and the corners.
 */
const Row = variance(TouchableListItem)(({ palette }) => ({
  root: {
    minHeight: 70,
    gap: 15,
    paddingHorizontal: 15,
    borderColor: palette.uiSecondary,
    borderTopWidth: 1,
    borderBottomWidth: 1,
  },
  isWide: { borderWidth: 1, borderRadius: 8 },
}));

/**
 * Lets long texts wrap next to the icon. By default, a React Native view doesn't shrink and could
 * run past the end of the row.
 */
const Texts = variance(View)(() => ({ root: { flexShrink: 1, gap: 3 } }));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    fontSize: 14,
    fontVariant: ["tabular-nums"],
    color: palette.textMain,
  },
}));

const Description = variance(MoneyText)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("500"),
    fontSize: 13,
    fontVariant: ["tabular-nums"],
    color: palette.textAdditional2,
  },
}));

/** Makes each item wide enough for a date range, and puts as many items on one line as fit. */
const styles = StyleSheet.create({ cell: { flexGrow: 1, flexBasis: 300, maxWidth: 350, padding: 7.5 } });
