/*
 * Shows a bar at the lower edge of its parent while getIsReady returns false, but only once that
 * has lasted. The outer component mounts the inner one when readiness is lost and unmounts it when
 * readiness returns, so the mount starts the wait and the unmount discards it.
 */
import { createStylesHook, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text } from "react-native";
import Animated, { css } from "react-native-reanimated";
import { APPEARANCE } from "ui";
import { useIsLong } from "../../helpers";

/** Milliseconds. */
const PATIENCE = 2000;

interface Props {
  /**
   * A function and not a value, so that observables are read while the notice renders and a change
   * re-renders the notice instead of its parent.
   */
  getIsReady: () => boolean;
  /** Height of what it stands on. */
  bottom?: number;
}

/** Says that the figures are not the latest ones. A connection that is back at once goes unnoticed. */
export const OfflineNotice = observer(function OfflineNotice({ getIsReady, bottom = 0 }: Props) {
  return getIsReady() ? null : <Notice bottom={bottom} />;
});

/**
 * Must stay a separate component, because its mount starts the wait. Two interruptions of 1500 ms
 * each show nothing, as the second one starts again from zero.
 */
const Notice = observer(function Notice({ bottom }: Pick<Props, "bottom">) {
  const strings = useStrings();
  const styles = useNoticeStyles();
  return useIsLong(PATIENCE) ? (
    <Animated.View style={[styles.bar, { bottom }]} role="status">
      <Title>{strings["Error.no.internet.title"]}</Title>
      <Description>{strings["Error.no.internet.description"]}</Description>
    </Animated.View>
  ) : null;
});

const useNoticeStyles = createStylesHook(({ palette }) =>
  css.create({
    bar: {
      position: "absolute",
      left: 0,
      right: 0,
      paddingVertical: 10,
      paddingHorizontal: 15,
      borderTopWidth: 1,
      borderTopColor: palette.uiSecondary,
      backgroundColor: palette.uiPrimary,
      ...APPEARANCE,
    },
  }),
);

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    fontSize: 14,
    lineHeight: 18,
    textAlign: "center",
    color: palette.textMain,
  },
}));

const Description = variance(Text)(({ palette }) => ({
  root: { fontSize: 12, lineHeight: 16, textAlign: "center", color: palette.textAdditional1 },
}));
