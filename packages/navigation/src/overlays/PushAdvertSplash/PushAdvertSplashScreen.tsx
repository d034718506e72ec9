/*
 * Shows one advert as a sheet that slides up: a picture, a title, a Markdown text and a button for
 * each action. Two things shape the layout independently: the advert's type decides how the
 * buttons are arranged, and the width of the window decides whether the sheet fills the window or
 * becomes a card. The sheet never closes itself. It reports presses through `onButtonActionPress`
 * and `onClose`, and the parent then stops rendering it.
 */
import { type Advert, AdvertType } from "api";
import { SM_BREAKPOINT } from "common";
import { createStylesHook, TouchableOpacity, variance } from "common/views";
import { type LocalizedAdvert, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { Image, type ImageStyle, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import {
  Button,
  ButtonIconPosition,
  ButtonVariant,
  CloseButton,
  Heading,
  ModalBackdrop,
  useIsDimensions,
} from "ui";
import { DialogTexts } from "../dialogParts";
import { useRemoteIcon } from "../useRemoteIcon";
import { PushAdvertMarkdown } from "./PushAdvertMarkdown";

const ENTRANCE = { duration: 1100, easing: Easing.inOut(Easing.quad) };

/**
 * One button of an advert. `NonNullable` is needed because an advert may come without a list of
 * actions.
 */
export type PushAdvertAction = NonNullable<Advert["actions"]>[number];

interface Props {
  /**
   * The titles in `text.actions` belong to the entries of `advert.actions` with the same index, so
   * both lists must keep the same order. A button without a title in `text` gets an empty one.
   */
  context: LocalizedAdvert;
  /**
   * The sheet doesn't wait for this promise, so the callback has to handle its own errors. It also
   * has to close the advert.
   */
  onButtonActionPress: (action: PushAdvertAction) => Promise<void>;
  onClose: () => void;
}

/** An advert that slides up over the app. */
export const PushAdvertSplashScreen = observer(function PushAdvertSplashScreen({
  context: { text, images, advert },
  onButtonActionPress,
  onClose,
}: Props) {
  // This comes from the advert, not from the window. A desktop advert in a narrow window still has
  // its buttons side by side.
  const isDesktop = advert.type === AdvertType.Desktop;
  // The bottom inset replaces the usual padding of the text block instead of adding to it: an
  // inset of 34 gives a padding of 34, and an inset of 0 gives 20.
  const insets = useSafeAreaInsets();
  // Only phones need the insets, because the sheet doesn't extend under the system bars in wider windows.
  const { top, bottom } = useIsDimensions("sm") ? { top: 0, bottom: 0 } : insets;
  // The sheet is first rendered 1000 below its final place. The effect then moves it to 0, once
  // for each time the component mounts, so another advert in the same mounted sheet doesn't slide
  // in again.
  const offset = useSharedValue(1000);
  useEffect(() => {
    offset.value = withTiming(0, ENTRANCE);
  }, [offset]);
  const entering = useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] }), [offset]);
  const styles = useSheetStyles();
  const bodyStyles = useBodyStyles();
  return (
    <ModalBackdrop onClose={onClose}>
      <OutsideClickArea onPress={onClose} />
      <Animated.View style={[styles.sheet, { paddingTop: top }, entering]}>
        {images.image ? <Picture source={{ uri: images.image }} resizeMode="cover" /> : null}
        <TextBlock isDesktop={isDesktop} style={{ paddingBottom: bottom || 20 }}>
          <DialogTexts>
            <Title>{text.title}</Title>
            {text.body ? <PushAdvertMarkdown styles={bodyStyles}>{text.body}</PushAdvertMarkdown> : null}
          </DialogTexts>
          <Buttons isDesktop={isDesktop}>
            {advert.actions?.map((action, index) => (
              <ActionButton
                key={index}
                title={text.actions?.[index]?.title ?? ""}
                icon={action.icon}
                variant={index % 2 === 0 ? ButtonVariant.Primary : ButtonVariant.Default}
                isDesktop={isDesktop}
                onPress={() => void onButtonActionPress(action)}
              />
            ))}
          </Buttons>
        </TextBlock>
        <CloseButton style={[styles.close, { top: 16 + top }]} onPress={onClose} />
      </Animated.View>
    </ModalBackdrop>
  );
});

/**
 * Covers its parent. Render the content after this component, so that `onPress` is only called for presses outside of
 * the content.
 */
export function OutsideClickArea({ onPress }: { onPress: () => void }) {
  // The area has no text of its own, so screen readers need this label. The `activeOpacity` of 1
  // keeps the area from flashing when it is pressed.
  const strings = useStrings();
  return (
    <TouchableOpacity
      style={StyleSheet.absoluteFill}
      activeOpacity={1}
      accessibilityLabel={strings["preCloseWindow.button"]}
      onPress={onPress}
    />
  );
}

/**
 * This is a component of its own because `useRemoteIcon` is a hook. Hooks can't be called in the
 * loop over the actions, whose number can change between renders.
 */
const ActionButton = observer(function ActionButton({
  icon,
  ...others
}: {
  title: string;
  icon?: string;
  /**
   * Alternates with the position: the first and third buttons are primary, the second is default.
   */
  variant: ButtonVariant;
  isDesktop: boolean;
  onPress: () => void;
}) {
  return <WideButton {...others} Icon={useRemoteIcon(icon)} iconPosition={ButtonIconPosition.Left} />;
});

/**
 * In narrow windows, the sheet is stretched from the top to the bottom. From `SM_BREAKPOINT` on,
 * it is a card at most 620 wide that is as high as its content allows. `overflow` clips the
 * picture to the card's round corners.
 */
const useSheetStyles = createStylesHook(({ palette, chroma, mediaQuery }) =>
  StyleSheet.create({
    sheet: {
      width: "100%",
      overflow: "hidden",
      justifyContent: "flex-end",
      backgroundColor: palette.background,
      ...mediaQuery<ViewStyle>({
        0: { position: "absolute", top: 0, bottom: 0, left: 0 },
        [SM_BREAKPOINT]: { position: "relative", maxWidth: 620, maxHeight: "100%", borderRadius: 8 },
      }),
    },
    /** The dark background makes the button visible on any picture. */
    close: { right: 16, backgroundColor: chroma(palette.blackout).alpha(0.4).hex() },
  }),
);

const useBodyStyles = createStylesHook(({ palette, mediaQuery }) => ({
  paragraph: {
    marginBottom: 20,
    fontSize: 16,
    lineHeight: 24,
    textAlign: "center",
    color: palette.textAdditional1,
    ...mediaQuery<TextStyle>({ [SM_BREAKPOINT]: { fontSize: 18, lineHeight: 28 } }),
  } satisfies TextStyle,
}));

/**
 * In narrow windows, the picture fills the height that the texts and buttons leave. The card has
 * no fixed height to fill, so there the picture starts from a height of 252 and doesn't grow.
 */
const Picture = variance(Image)(({ mediaQuery }) => ({
  root: {
    flex: 1,
    width: "100%",
    ...mediaQuery<ImageStyle>({ [SM_BREAKPOINT]: { flexGrow: 0, flexBasis: 252 } }),
  },
}));

const TextBlock = variance(View)(() => ({
  root: {
    flexShrink: 1,
    paddingTop: 20,
    paddingHorizontal: 16,
  },
  isDesktop: { paddingHorizontal: 32 },
}));

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    marginBottom: 10,
    fontSize: 22,
    lineHeight: 32,
    textAlign: "center",
    color: palette.textMain,
  },
}));

const Buttons = variance(View)(() => ({
  root: { gap: 20 },
  isDesktop: { flexDirection: "row", justifyContent: "center" },
}));

/**
 * In a desktop advert, the buttons share the row equally, up to 345 each. In a card 620 wide, the
 * padding of 32 on both sides leaves 556, so two buttons with a gap of 20 are 268 wide each.
 */
const WideButton = variance(Button)(({ mediaQuery }) => ({
  root: mediaQuery<ViewStyle>({
    [SM_BREAKPOINT]: { alignSelf: "center", width: 345, maxWidth: "100%" },
  }),
  isDesktop: { flex: 1, maxWidth: 345 },
}));
