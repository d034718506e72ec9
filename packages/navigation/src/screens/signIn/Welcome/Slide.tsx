/*
 * Lays out one slide as two halves, with the icon at the bottom of the upper half and the texts at
 * the top of the lower one. The slide fills the height it gets, and scrolls vertically when the
 * minimum heights or the texts need more.
 */
import { LG_BREAKPOINT } from "common";
import { ScrollView, variance } from "common/views";
import { observer } from "mobx-react-lite";
import type { ComponentType } from "react";
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { Heading, scaleHeightWithFont } from "ui";

interface Props {
  Icon: ComponentType;
  title: string;
  description: string;
  style: StyleProp<ViewStyle>;
}

export const Slide = observer(function Slide({ Icon, title, description, style }: Props) {
  // On the web, dataSet becomes the attribute data-app-list="page". It is spread in because React
  // Native's types don't know this prop. The growing content container lets the halves share the
  // full height.
  return (
    <ScrollView
      {...{ dataSet: { appList: "page" } }}
      showsVerticalScrollIndicator={false}
      overScrollMode="never"
      style={style}
      contentContainerStyle={{ flexGrow: 1 }}
    >
      <Content>
        <UpperHalf>
          <Icon />
        </UpperHalf>
        <LowerHalf>
          <Title>{title}</Title>
          <Description>{description}</Description>
        </LowerHalf>
      </Content>
    </ScrollView>
  );
});

/**
 * In wide windows, the side padding of 50 overrides the general padding of 0, which removes only
 * the vertical padding.
 */
const Content = variance(View)(({ mediaQuery }) => ({
  root: {
    flexGrow: 1,
    padding: 15,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { padding: 0, paddingHorizontal: 50 } }),
  },
}));

// Start the title in the middle, so that it has the same position on all slides.
const HALF: ViewStyle = { flexGrow: 1, flexBasis: 0, alignItems: "center" };

/**
 * Pushes the icon down towards the title. The minimum height keeps room for it in a low window.
 */
const UpperHalf = variance(View)(() => ({ root: { ...HALF, justifyContent: "flex-end", minHeight: 110 } }));

/**
 * Holds text, so its minimum height is passed through scaleHeightWithFont, unlike the fixed 110 of
 * the icon's half.
 */
const LowerHalf = variance(View)(() => ({ root: { ...HALF, minHeight: scaleHeightWithFont(180) } }));

const Title = variance(Heading)(({ palette, fontByWeight, mediaQuery }) => ({
  root: {
    ...fontByWeight("700"),
    marginTop: 30,
    fontSize: 26,
    lineHeight: 32,
    textAlign: "center",
    color: palette.textMain,
    ...mediaQuery<TextStyle>({ [LG_BREAKPOINT]: { fontSize: 36, lineHeight: 44 } }),
  },
}));

const Description = variance(Text)(({ palette, fontByWeight, mediaQuery }) => ({
  root: {
    ...fontByWeight("400"),
    marginTop: 15,
    fontSize: 16,
    lineHeight: 22,
    textAlign: "center",
    color: palette.textMain,
    ...mediaQuery<TextStyle>({ [LG_BREAKPOINT]: { fontSize: 18, lineHeight: 25 } }),
  },
}));
