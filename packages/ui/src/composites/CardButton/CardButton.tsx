/*
 * Renders a pressable card with an icon, a title, a description and an arrow. The props for
 * pressing go to the outer `Surface`, while `CardBackground` draws the gradient and passes the
 * hover state to a function that renders the content. The description takes its colour from that
 * state.
 */
import { Pressable, type PressableProps, useTheme, variance } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Text, View } from "react-native";
import { ArrowRightSvg } from "../../icons";
import { CardBackground, createCardStyle } from "./CardBackground";

interface Props extends PressableProps {
  icon?: ReactNode;
  /** The icon for the dark theme. `icon` is only used in the light theme. */
  darkIcon?: ReactNode;
  title: string;
  description: string;
  /** The colours of the gradient, from the right edge to the left one. */
  gradientColors?: readonly [right: string, left: string];
  isColumn?: boolean;
  /**
   * Centres the texts. The content as a whole is only centred if the arrow is hidden, because the
   * arrow's `auto` margin takes up the free space first.
   */
  isCenter?: boolean;
  isHideArrow?: boolean;
  hoverColor?: string;
  textDescriptionColor?: { default?: string; hover?: { light?: string; dark?: string } };
}

/** A large card that suggests a next step to the user. */
export const CardButton = observer(function CardButton({
  icon,
  darkIcon,
  title,
  description,
  gradientColors,
  isColumn = false,
  isCenter = false,
  isHideArrow = false,
  hoverColor,
  textDescriptionColor = {},
  ...others
}: Props) {
  const { palette } = useTheme();
  const { isDark } = useRoot().appearance;
  // Neither icon stands in for the other: a card with only `icon` has no icon in the dark theme.
  const shownIcon = isDark ? darkIcon : icon;
  const restColor = textDescriptionColor.default ?? palette.textAdditional2;
  const hoverTextColor = isDark
    ? (textDescriptionColor.hover?.dark ?? palette.additional4)
    : (textDescriptionColor.hover?.light ?? palette.textAdditional2);

  return (
    <Surface {...others}>
      <CardBackground colors={gradientColors} hoverColor={hoverColor ?? palette.additional2}>
        {(isHovered) => (
          <Content isColumn={isColumn} isCenter={isCenter}>
            {shownIcon ? <IconBox>{shownIcon}</IconBox> : null}
            <Texts isColumn={isColumn}>
              <Title isCenter={isCenter}>{title}</Title>
              <Description isCenter={isCenter} style={{ color: isHovered ? hoverTextColor : restColor }}>
                {description}
              </Description>
            </Texts>
            {!isHideArrow && (
              <ArrowRightSvg
                width={30}
                height={30}
                style={isColumn ? { marginTop: "auto" } : { marginLeft: "auto" }}
              />
            )}
          </Content>
        )}
      </CardBackground>
    </Surface>
  );
});

/**
 * The clipping from `createCardStyle` matters here, because the gradient fills the whole card and
 * would otherwise cover the rounded corners.
 */
const Surface = variance(Pressable)((theme) => ({
  root: { ...createCardStyle(theme), flexGrow: 1, width: "100%", minHeight: 106 },
}));

const Content = variance(View)(() => ({
  root: { flexGrow: 1, flexDirection: "row", alignItems: "center", gap: 10, padding: 20 },
  isColumn: { flexDirection: "column" },
  isCenter: { justifyContent: "center" },
}));

/**
 * Adds to the `gap` of `Content`: in a row, the icon is 10 + 10 = 20 points away from the texts.
 */
const IconBox = variance(View)(() => ({ root: { marginRight: 10 } }));

/**
 * In a row, the texts shrink so that a long description wraps instead of pushing the arrow out. In
 * a column, shrinking would reduce their height, so `maxWidth` limits the width instead.
 */
const Texts = variance(View)(() => ({
  root: { flexShrink: 1 },
  isColumn: { flexShrink: 0, maxWidth: "100%" },
}));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), marginBottom: 10, fontSize: 16, color: palette.textMain },
  isCenter: { textAlign: "center" },
}));

/**
 * Has no colour of its own, because the colour depends on the hover state and is passed as
 * `style`.
 */
const Description = variance(Text)(({ fontByWeight }) => ({
  root: { ...fontByWeight("500"), fontSize: 14 },
  isCenter: { textAlign: "center" },
}));
