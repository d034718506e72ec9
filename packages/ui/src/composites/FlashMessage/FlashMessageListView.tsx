/*
 * Decides which messages are on screen and stacks them in a column above the app. The messages
 * report their heights through `setHeight`, and the collected heights go back to them as the basis
 * of their offsets. `onDismiss` removes a message from its source and from the heights, which
 * moves the ones below it up. While the app is inactive the list is empty, so the messages unmount
 * and `BurningMessage` dismisses those that were read.
 */
import { type FlashMessage, LG_BREAKPOINT, XL_BREAKPOINT } from "common";
import { variance } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useState } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { LiveRegion } from "../../controls";
import { XL_CONTAINER_WIDTH } from "../../theme";
import { GestureMessage } from "./GestureMessage";
import { addMessageHeight, type MessageHeight } from "./messageHeights";

const LINGERING_TIME = 500;
const WIDE_LAYOUT_OFFSET = 72;

interface Props {
  /**
   * A function, so that the observer reads the messages during its own render, where MobX can
   * track them.
   */
  getMessages: () => readonly FlashMessage[];
  onRemoveMessage: (id: number) => void;
}

/** Renders the messages with the newest one at the top. */
export const FlashMessageListView = observer(function FlashMessageListView({
  getMessages,
  onRemoveMessage,
}: Props) {
  const { appStateHelper, appWindowState, windowDimensionsState } = useRoot();
  // Hide the messages while the app is in the background. Unread messages appear again when the user returns.
  const messages = appWindowState.isActive
    ? getMessages().filter(({ isPrivate }) => !isPrivate || appStateHelper.isReadyToShowUserInterface)
    : [];
  const isRendered = useDelayedHiding(messages.length > 0);
  const [heights, setHeights] = useState<readonly MessageHeight[]>([]);
  // The updater form works on the latest heights, so messages measured at the same time don't
  // overwrite each other's entries.
  const setHeight = useCallback(
    (measured: MessageHeight) => setHeights((latest) => addMessageHeight(latest, measured)),
    [],
  );
  // Has to stay the same function between renders, because the timer effect of `BurningMessage`
  // depends on it: a new one would restart the timeouts. Callers must therefore pass a stable
  // `onRemoveMessage`.
  const onDismiss = useCallback(
    (id: number) => {
      onRemoveMessage(id);
      setHeights((latest) => latest.filter((entry) => entry.id !== id));
    },
    [onRemoveMessage],
  );

  const { top } = useSafeAreaInsets();
  const { width } = windowDimensionsState.window;
  const isWide = width >= LG_BREAKPOINT;
  // From `XL_BREAKPOINT` on, the column ends where a centred container would. With a container of
  // 1200 in a window of 1600, `right` would be (1600 - 1200) / 2 = 200. `box-none` lets touches
  // beside the messages reach the app.
  return (
    <LiveRegion style={StyleSheet.absoluteFill} pointerEvents="box-none">
      {isRendered && (
        <Column
          pointerEvents="box-none"
          isWide={isWide}
          style={{
            top: isWide ? top + WIDE_LAYOUT_OFFSET : top,
            ...(width >= XL_BREAKPOINT && { right: (width - XL_CONTAINER_WIDTH) / 2 }),
          }}
        >
          <View pointerEvents="box-none">
            {messages.map((message) => (
              <GestureMessage
                key={message.id}
                message={message}
                onDismiss={onDismiss}
                setHeight={setHeight}
                messageHeights={heights}
              />
            ))}
          </View>
        </Column>
      )}
    </LiveRegion>
  );
});

/** Stays true for a moment after `isShown` has become false. */
function useDelayedHiding(isShown: boolean): boolean {
  const [isLingering, setIsLingering] = useState(false);
  useEffect(() => {
    if (isShown) {
      setIsLingering(true);
      return;
    }
    const timer = setTimeout(() => setIsLingering(false), LINGERING_TIME);
    // A message that appears within the 500 ms cancels the hiding.
    return () => clearTimeout(timer);
  }, [isShown]);
  // `isShown` is included because the effect runs after the render. Without it, the first message
  // would wait for another render.
  return isShown || isLingering;
}

/**
 * In wide windows, `left: "auto"` releases the left edge, so the 400 wide column hangs from the
 * right one.
 */
const Column = variance(View)(() => ({
  root: { position: "absolute", left: 0, right: 0, paddingHorizontal: 15, paddingTop: 15 } as ViewStyle,
  isWide: { left: "auto", width: 400 },
}));
