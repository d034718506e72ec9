import { LG_BREAKPOINT } from "common";
import { ScrollView, type Theme, TouchableOpacity, variance } from "common/views";
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { Button, FullSeparator, Heading } from "../controls";
import { ArrowLeftSvg } from "../icons";

/**
 * This file contains the parts of the settings cards in the wide layout: frame, header, body and their contents. Phones
 * use some of them, too.
 */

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
    /** The margins of the middle card in a row of three. Not needed if the row has a `gap`. */
    horizontalOffset: { marginHorizontal: 20 },
  }) satisfies Record<string, ViewStyle>;

/** The margins to the left and right of a page's cards. The key is the minimum width of the window. */
export const CARD_INSET = { 1220: { marginHorizontal: 30 } };

/** Lays out the cards of a page side by side. */
export const CardRow = variance(View)(({ mediaQuery }) => ({
  root: { flex: 1, flexDirection: "row", gap: 20, paddingBottom: 30, ...mediaQuery(CARD_INSET) },
}));

/** The frame of a card. If the content is taller than the frame, it scrolls. */
export const LgProfileCardContainer = variance(ScrollView)(createFrameStyles, () => ({
  nestedScrollEnabled: true,
  keyboardShouldPersistTaps: "handled",
  contentContainerStyle: { flexGrow: 1 },
}));

/** The frame of a card that contains a list. Only the list scrolls, not the whole card. */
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
      // Without this, browsers don't wrap long IP addresses.
      minWidth: 0,
      fontSize: 18,
      // Keeps a header with a two-line title about as tall as the headers beside it.
      lineHeight: 20,
      color: palette.textPrimary,
    },
    disabled: { color: palette.uiMain },
    /** For a title that follows an arrow or an icon. */
    offsetRight: { marginLeft: 10 },
    offsetLeft: { marginRight: 10 },
  }) satisfies Record<string, TextStyle>;

export const HeaderTitleTag = variance(Heading)(createTitleStyles);

/** The title inside a back button. It isn't a `Heading`, because a button shouldn't contain one. */
export const BackTitleTag = variance(Text)(createTitleStyles);

export const BodyTag = variance(View)(({ mediaQuery }) => ({
  root: { flexGrow: 1, padding: 20 },
  noPadding: { padding: 0 },
  smHidePadding: mediaQuery<ViewStyle>({ 0: { padding: 0 }, [LG_BREAKPOINT]: { padding: 20 } }),
}));

/** The button for the main action of a card. */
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

/** The step counter at the end of a header, such as "Step 2/3". */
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

/** The box around the text of a badge. */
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

/** A frame around rows that belong together. */
export const FramedRows = variance(View)(({ palette }) => ({
  root: { overflow: "hidden", borderWidth: 1, borderColor: palette.uiSecondary, borderRadius: 10 },
}));

/** Like `FramedRows`, for lists that only render their visible rows. Each row renders its own part of the frame. */
export const FramedRow = variance(View)(({ palette }) => ({
  root: { overflow: "hidden", borderWidth: 1, borderTopWidth: 0, borderColor: palette.uiSecondary },
  isFirst: { borderTopWidth: 1, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  isLast: { borderBottomLeftRadius: 10, borderBottomRightRadius: 10 },
}));

/** The back button in a header. Contains the arrow and the title. */
export const ClickableTag = variance(TouchableOpacity)(() => ({
  root: { flexShrink: 1, flexDirection: "row", alignItems: "center" },
}));

export const ClickableIcon = variance(ArrowLeftSvg)(
  () => ({ root: { marginRight: 10 } }),
  ({ palette }) => ({ color: palette.uiMain }),
);

/** The text of a sheet or a card that asks for confirmation. */
export const DeleteIpText = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 16, lineHeight: 22, color: palette.textPrimary },
}));

/** The buttons at the bottom of a card. */
export const DeleteIpActionContainer = variance(View)(() => ({ root: { marginTop: "auto" } }));
