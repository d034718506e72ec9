import { LG_BREAKPOINT } from "common";
import { ScrollView, type Theme, TouchableOpacity, variance } from "common/views";
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { Button, FullSeparator, Heading } from "../controls";
import { ArrowLeftSvg } from "../icons";

/** The parts of which the cards of the wide layout's settings are made: frame, header, body, and what stands there. */

const createFrameStyles = ({ palette, select }: Theme) =>
  ({
    root: {
      flex: 1,
      maxWidth: 380,
      minHeight: 320,
      maxHeight: 565,
      borderRadius: 8,
      backgroundColor: palette.background,
      boxShadow: select("0px 2px 10px #00000014", "0px 2px 10px #00000040"),
    },
    /** The middle one of three that stand without gaps. */
    horizontalOffset: { marginHorizontal: 20 },
  }) satisfies Record<string, ViewStyle>;

/** Window widths from which on the cards of a page are set in, and by how much. */
export const CARD_INSET = { 1220: { marginHorizontal: 30 } };

/** The cards of a page, side by side. */
export const CardRow = variance(View)(({ mediaQuery }) => ({
  root: { flex: 1, flexDirection: "row", gap: 20, paddingBottom: 30, ...mediaQuery(CARD_INSET) },
}));

/** The frame of a card. What is higher scrolls inside. */
export const LgProfileCardContainer = variance(ScrollView)(createFrameStyles, () => ({
  nestedScrollEnabled: true,
  keyboardShouldPersistTaps: "handled",
  contentContainerStyle: { flexGrow: 1 },
}));

/** The frame of a card with a list, which scrolls by itself below the header. */
export const ListCardContainer = variance(View)(createFrameStyles);

export const HeaderTag = variance(View)(({ palette }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 60,
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: palette.uiSecondary,
  },
  smPadding: { paddingVertical: 12 },
}));

const createTitleStyles = ({ palette, fontByWeight }: Theme) =>
  ({
    root: {
      ...fontByWeight("700"),
      flexShrink: 1,
      // Browsers break long addresses only then.
      minWidth: 0,
      fontSize: 18,
      // Two lines are as high as the header, whose rule goes on from card to card.
      lineHeight: 20,
      color: palette.textPrimary,
    },
    disabled: { color: palette.uiMain },
    /** After an arrow or an icon. */
    offsetRight: { marginLeft: 10 },
    offsetLeft: { marginRight: 10 },
  }) satisfies Record<string, TextStyle>;

export const HeaderTitleTag = variance(Heading)(createTitleStyles);

/** In a button, which is no place for a heading. */
export const BackTitleTag = variance(Text)(createTitleStyles);

export const BodyTag = variance(View)(({ mediaQuery }) => ({
  root: { flexGrow: 1, padding: 20 },
  noPadding: { padding: 0 },
  smHidePadding: mediaQuery<ViewStyle>({ 0: { padding: 0 }, [LG_BREAKPOINT]: { padding: 20 } }),
}));

/** The main action of a card. */
export const CardButtonTag = variance(Button)(() => ({
  root: { height: 48, marginTop: 25, paddingVertical: 0 },
}));

export const LabelTag = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    marginTop: 25,
    marginBottom: 10,
    fontSize: 14,
    lineHeight: 17,
    color: palette.textPrimary,
  },
  disabled: { color: palette.uiMain },
}));

export const InfoTextTag = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 14, lineHeight: 20, color: palette.textAdditional2 },
  disabled: { color: palette.uiMain },
  danger: { color: palette.error },
  noTop: { marginTop: 0 },
  withTop: { marginTop: 15 },
  withBottom: { marginBottom: 15 },
}));

/** Which step of how many, at the end of a header. */
export const StepText = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    marginLeft: "auto",
    paddingLeft: 10,
    fontSize: 14,
    color: palette.textPrimary,
  },
  disabled: { color: palette.uiMain },
}));

/** The box of a badge. */
export const TagContainer = variance(View)(({ palette }) => ({
  root: {
    marginLeft: 10,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: palette.error,
  },
  success: { backgroundColor: palette.success },
  error: { backgroundColor: palette.blackout },
}));

export const Tag = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 12, lineHeight: 15, color: palette.whitey },
  disabled: { opacity: 0.5 },
}));

export const Row = variance(View)(() => ({ root: { flexDirection: "row", alignItems: "center" } }));

export const Divider = FullSeparator;

/** A box around rows that belong together. */
export const FramedRows = variance(View)(({ palette }) => ({
  root: { overflow: "hidden", borderWidth: 1, borderColor: palette.uiSecondary, borderRadius: 10 },
}));

/** The same for the rows of a list that draws only those in view: each brings its part of the box. */
export const FramedRow = variance(View)(({ palette }) => ({
  root: { overflow: "hidden", borderWidth: 1, borderTopWidth: 0, borderColor: palette.uiSecondary },
  isFirst: { borderTopWidth: 1, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  isLast: { borderBottomLeftRadius: 10, borderBottomRightRadius: 10 },
}));

/** The way back in a header. Holds the arrow and the title. */
export const ClickableTag = variance(TouchableOpacity)(() => ({
  root: { flexShrink: 1, flexDirection: "row", alignItems: "center" },
}));

export const ClickableIcon = variance(ArrowLeftSvg)(
  () => ({ root: { marginRight: 10 } }),
  ({ palette }) => ({ color: palette.uiMain }),
);

/** What a card that asks for a confirmation says. */
export const DeleteIpText = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 16, lineHeight: 22, color: palette.textPrimary },
}));

/** The buttons of a card, at its lower end. */
export const DeleteIpActionContainer = variance(View)(() => ({ root: { marginTop: "auto" } }));
