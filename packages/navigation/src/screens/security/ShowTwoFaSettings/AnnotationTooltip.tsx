/*
 * Draws a bubble with a title, a description and a close button, and an arrow below it that points
 * at the content. It keeps no state, so the parent decides when it is shown. It is positioned
 * outside the normal layout, so opening it doesn't move the rows underneath.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { ArrowTooltipDownSvg, CrossSvg } from "ui/icons";

interface Props {
  title: string;
  description: string;
  /**
   * The bubble doesn't hide itself. The parent has to stop rendering it here.
   */
  onClose: () => void;
}

/** A bubble above the list of actions. It explains why withdrawals always need a second factor. */
export const AnnotationTooltip = observer(function AnnotationTooltip({ title, description, onClose }: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  // The polite live region lets Android screen readers announce the bubble without interrupting
  // current speech.
  return (
    <Place>
      <Bubble accessibilityLiveRegion="polite">
        <Title>{title}</Title>
        <Description>{description}</Description>
        <Close
          testID="tooltip-btn-close"
          accessibilityLabel={strings["preCloseWindow.button"]}
          hitSlop={15}
          onPress={onClose}
        >
          <CrossSvg width={14} height={14} color={palette.uiMain} />
        </Close>
      </Bubble>
      <ArrowTooltipDownSvg color={palette.whitey} style={{ marginLeft: 20 }} />
    </Place>
  );
});

/**
 * `bottom: "100%"` places the lower edge at the top of the parent: in a parent 300 high, it is 300
 * above the parent's bottom.
 */
const Place = variance(View)(() => ({
  root: { position: "absolute", right: 0, bottom: "100%", left: 0, zIndex: 1 },
}));

// White even in the dark theme, where it stands out from the page.
const Bubble = variance(View)(({ palette }) => ({
  root: {
    gap: 5,
    padding: 15,
    paddingRight: 40,
    borderRadius: 8,
    backgroundColor: palette.whitey,
    boxShadow: "0px 2px 12px #00000033",
  },
}));

/**
 * The bubble doesn't follow the theme, so its text uses `blackout` instead of `textPrimary`.
 */
const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 16, lineHeight: 20, color: palette.blackout },
}));

const Description = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 14, lineHeight: 20, color: palette.blackout },
}));

/**
 * The cross is 14 wide and 15 from the edge, so it takes 29 of the bubble's right padding of 40
 * and can't overlap the text.
 */
const Close = variance(TouchableOpacity)(() => ({ root: { position: "absolute", top: 15, right: 15 } }));
