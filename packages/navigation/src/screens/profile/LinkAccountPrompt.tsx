/*
 * Lays out a prompt for linking an account: a picture with a badge, a title, an explanation, and
 * the caller's buttons below. It contains no linking logic, so callers supply the buttons as
 * children and decide in `onClose` what closing means. The texts arrive as keys and are translated
 * here.
 */
import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { type TextKey, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Text, View, type ViewStyle } from "react-native";
import {
  EXTRA_BOTTOM_OFFSET,
  SafeAreaInset,
  SafeAreaScrollView,
  SheetOrDialog,
  scaleHeightWithFont,
} from "ui";
import { UserCardDarkSvg, UserCardSvg } from "ui/images";

/**
 * Width and height of a badge. Callers draw their badge with it, so that it fits the place in the
 * picture's corner.
 */
export const BADGE = 38;

interface Props {
  title: TextKey;
  /** An icon in the corner of the picture. */
  Badge: ReactNode;
  text: TextKey;
  /**
   * Follows `text` in the same paragraph, in bold.
   */
  consequence: TextKey;
  onClose: () => void;
  children: ReactNode;
}

/** Offers to link the account to another service. */
export const LinkAccountPrompt = observer(function LinkAccountPrompt({
  title,
  Badge,
  text,
  consequence,
  onClose,
  children,
}: Props) {
  const { isDark } = useRoot().appearance;
  const strings = useStrings();
  return (
    <SheetOrDialog title={strings[title]} width={620} height={scaleHeightWithFont(560)} onClose={onClose}>
      <Body insets={SafeAreaInset.BOTTOM} extra={{ bottom: EXTRA_BOTTOM_OFFSET }}>
        <Words>
          <View>
            {isDark ? <UserCardDarkSvg /> : <UserCardSvg />}
            <BadgePlace>{Badge}</BadgePlace>
          </View>
          <Title>{strings[title]}</Title>
          <Description>
            {strings[text]} <Strong>{strings[consequence]}</Strong>
          </Description>
        </Words>
        {children}
      </Body>
    </SheetOrDialog>
  );
});

/**
 * The second function passes `content` on as `contentContainerStyle`, because the padding and the
 * gap belong to the scrolled content and not to the frame around it. With `flexGrow`, short
 * content still fills the whole height.
 */
const Body = variance(SafeAreaScrollView)(
  ({ mediaQuery }) => ({
    root: {},
    content: {
      flexGrow: 1,
      gap: 30,
      ...mediaQuery<ViewStyle>({ 0: { padding: 15 }, [LG_BREAKPOINT]: { padding: 20, paddingBottom: 20 } }),
    },
  }),
  (_theme, { content }) => ({ contentContainerStyle: content }),
);

/**
 * Takes up the height that is left over, which centres the words and pushes the buttons to the
 * bottom.
 */
const Words = variance(View)(() => ({
  root: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 25 },
}));

/**
 * Positioned relative to the view that wraps the picture, so the badge stays on the picture when
 * the layout around it changes.
 */
const BadgePlace = variance(View)(() => ({ root: { position: "absolute", top: 16, right: 8 } }));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 18, textAlign: "center", color: palette.textMain },
}));

const Description = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    maxWidth: 460,
    fontSize: 16,
    lineHeight: 23,
    textAlign: "center",
    color: palette.textMain,
  },
}));

const Strong = variance(Text)(({ fontByWeight }) => ({ root: fontByWeight("700") }));
