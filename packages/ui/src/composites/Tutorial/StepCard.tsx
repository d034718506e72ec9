/*
 * Holds the texts and the placement of each tour step in `STEPS` and draws the card for the
 * current one. `StepCard` looks up the entry by the name of the step and passes its `getPlace` the
 * layout of the target and the size of the window. The result positions an absolute box, and the
 * card sits at the top of that box, inside its padding. `MaskedOverlay` also reads `STEPS`, to
 * label the target with the title of the step.
 */
import { LG_BREAKPOINT } from "common";
import { TouchableOpacity, useTheme, variance } from "common/views";
import { type TextKey, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { StyleSheet, Text, View, type ViewStyle } from "react-native";
import { Path, Svg } from "react-native-svg";
import { Heading, useAnnounceOnMount } from "../../controls";
import { CrossSvg } from "../../icons";
import { scaleHeightWithFont, useIsDimensions } from "../../theme";
import type { TutorialStep, TutorialStepName } from "./TutorialState";

interface Place {
  top?: ViewStyle["top"];
  left: number;
  width: ViewStyle["width"];
  bottom?: number;
  /** The position of the arrow that points up at the target, measured from one of the card's edges. */
  pointer?: { left: number } | { right: number };
}

interface Surroundings {
  isWide: boolean;
  window: { width: number; height: number };
}

/**
 * The width of the box around the card. Its padding of 15 on both sides leaves 370 for the card
 * itself.
 */
const WIDE_CARD = 400;
/**
 * Only used to decide whether the card fits below the target. The card itself takes the height of
 * its content.
 */
const CARD_HEIGHT = 125;
const GAP = 20;

/** Places the card below the target, or above it if the window has no room below. */
function placeBelowOrAbove(
  { y, height }: TutorialStep["layout"],
  { window }: Surroundings,
  pointer: Place["pointer"],
): Pick<Place, "top" | "bottom" | "pointer"> {
  const top = y + height + GAP;
  // For a target at 290 that is 20 high, `top` is 330, and a card height of 125 needs a window of
  // at least 455. In a window of 400, `bottom` is 400 - 290 = 110 instead, and the padding of the
  // box keeps the card off the target. The arrow is left out there, because it points up.
  return top + scaleHeightWithFont(CARD_HEIGHT) <= window.height
    ? { top, pointer }
    : { bottom: Math.max(0, window.height - y) };
}

export const STEPS: Record<
  TutorialStepName,
  {
    title: TextKey;
    description: TextKey;
    closeTestID: string;
    testID?: string;
    getPlace(layout: TutorialStep["layout"], around: Surroundings): Place;
  }
> = {
  "buy-tutorial-step-1": {
    title: "tutorial.step1.title",
    description: "tutorial.step1.description",
    closeTestID: "step-1-btn-close",
    testID: "buy-tutorial-step-1-view",
    getPlace(layout, around) {
      const { isWide, window } = around;
      // Aligns the right edge of the box with that of the target: a target at 900 that is 100 wide
      // gives 1000 - 400 = 600.
      const start = Math.abs(layout.x + layout.width - WIDE_CARD);
      return {
        ...placeBelowOrAbove(layout, around, { right: layout.width / 2 - 15 }),
        left: isWide && start <= window.width ? start : 0,
        width: isWide ? Math.min(window.width, WIDE_CARD) : window.width,
      };
    },
  },
  "buy-tutorial-step-2": {
    title: "tutorial.step2.title",
    description: "tutorial.step2.description",
    closeTestID: "step-2-btn-close",
    // Ignores the target. With both `top` and `bottom` set, the box can be taller than the card,
    // but `box-none` lets touches through where the card doesn't cover it.
    getPlace: (_, { isWide }) =>
      isWide
        ? { top: "50%", bottom: 15, left: 15, width: WIDE_CARD }
        : { top: 45, bottom: 15, left: 0, width: "100%" },
  },
  "buy-tutorial-step-3": {
    title: "tutorial.step3.title",
    description: "tutorial.step3.description",
    closeTestID: "step-3-btn-close",
    getPlace: (layout, around) => ({
      ...placeBelowOrAbove(layout, around, { left: layout.width / 2 - 45 }),
      left: around.isWide ? layout.x : 0,
      width: layout.width - 15,
    }),
  },
};

/** The card that explains a step of the tour. */
export const StepCard = observer(function StepCard({
  step: { name, layout },
  onClose,
}: {
  step: TutorialStep;
  onClose: () => void;
}) {
  const { windowDimensionsState } = useRoot();
  const strings = useStrings();
  const { palette } = useTheme();
  const isWide = useIsDimensions("lg");
  const { title, description, testID, closeTestID, getPlace } = STEPS[name];
  useAnnounceOnMount(`${strings[title]}. ${strings[description]}`);
  // `pointer` positions the arrow inside the card, and the rest positions the box around it. The
  // size of the window is observable, so the card moves when the window is resized.
  const { pointer, ...place } = getPlace(layout, { isWide, window: windowDimensionsState.window });
  return (
    <View testID={testID} style={[styles.container, place]} pointerEvents="box-none">
      <Card accessibilityLiveRegion="polite">
        {pointer && (
          <Svg width={30} height={14} style={[styles.pointer, pointer]} aria-hidden>
            <Path d="M15 0L30 14H0Z" fill="white" />
          </Svg>
        )}
        <Title>{strings[title]}</Title>
        <Description>{strings[description]}</Description>
        <TouchableOpacity
          testID={closeTestID}
          accessibilityLabel={strings["preCloseWindow.button"]}
          hitSlop={12}
          containerStyle={styles.close}
          onPress={onClose}
        >
          <CrossSvg width={20} height={20} color={palette.uiAdditional1} />
        </TouchableOpacity>
      </Card>
    </View>
  );
});

// The card is white in both themes, because it is always on top of the dimmed app.
const Card = variance(View)(({ mediaQuery }) => ({
  root: {
    padding: 15,
    borderRadius: 10,
    backgroundColor: "white",
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { maxWidth: WIDE_CARD } }),
  },
}));

const Title = variance(Heading)(({ fontByWeight }) => ({
  root: { ...fontByWeight("600"), marginRight: 30, fontSize: 16, color: "#000" },
}));

const Description = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    marginTop: 10,
    fontSize: 14,
    lineHeight: 24,
    color: palette.textAdditional3,
  },
}));

/**
 * The arrow is 14 high, so a `top` of -13 lets it overlap the card by 1, without a gap.
 */
const styles = StyleSheet.create({
  container: { position: "absolute", padding: 15 },
  pointer: { position: "absolute", top: -13 },
  close: { position: "absolute", top: 12, right: 12, width: 20, height: 20 },
});
