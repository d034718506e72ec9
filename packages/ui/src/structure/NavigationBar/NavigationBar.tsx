import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { View } from "react-native";
import { type Insets, SafeAreaInset, SafeAreaLayout } from "../../composites/layouts";
import { Heading } from "../../controls";
import { scaleHeightWithFont } from "../../theme";

/** Titles with more letters than this get a smaller font, because they may need two lines on the smallest phones. */
const LONG_TITLE = 20;
/** An icon takes up as much space as this number of letters. */
const ICON_LENGTH = 3;

export interface NavigationBarProps {
  title?: string;
  titleIcon?: ReactNode;
  leftButton?: ReactNode;
  rightButton?: ReactNode;
  withoutBorder?: boolean;
  /** Aligns the title to the left, and lets it use all the space. */
  withLargeTitle?: boolean;
  insets?: Insets;
}

/** The bar at the top of a screen in the phone layout. */
export const NavigationBar = observer(function NavigationBar({
  title,
  titleIcon,
  leftButton,
  rightButton,
  withoutBorder = false,
  withLargeTitle = false,
  insets = SafeAreaInset.TOP,
}: NavigationBarProps) {
  return (
    <Surface insets={insets}>
      <Bar withoutBorder={withoutBorder}>
        <Slot>{leftButton}</Slot>
        {title ? (
          <TitleArea withLargeTitle={withLargeTitle}>
            {titleIcon}
            <Title
              // A title that usually fits into two lines may need more if the user has enlarged all texts.
              numberOfLines={Math.ceil(scaleHeightWithFont(2))}
              isLong={title.length + (titleIcon ? ICON_LENGTH : 0) > LONG_TITLE}
              besideIcon={Boolean(titleIcon)}
              withLargeTitle={withLargeTitle}
            >
              {title}
            </Title>
          </TitleArea>
        ) : null}
        <Slot isRight>{rightButton}</Slot>
      </Bar>
    </Surface>
  );
});

const Surface = variance(SafeAreaLayout)(({ palette }) => ({
  root: { backgroundColor: palette.background },
}));

const Bar = variance(View)(({ palette }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 50,
    maxWidth: "100%",
    paddingVertical: 2,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: palette.uiSecondary,
  },
  withoutBorder: { borderBottomWidth: 0 },
}));

const Slot = variance(View)(() => ({
  root: { width: 40 },
  isRight: { alignItems: "flex-end" },
}));

const TitleArea = variance(View)(() => ({
  root: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 10,
  },
  withLargeTitle: { justifyContent: "flex-start" },
}));

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    flexShrink: 1,
    fontSize: 18,
    lineHeight: 22,
    textAlign: "center",
    color: palette.textMain,
  },
  isLong: { fontSize: 16, lineHeight: 20 },
  besideIcon: { marginLeft: 10, textAlign: "left" },
  withLargeTitle: { flex: 1, textAlign: "left" },
}));
