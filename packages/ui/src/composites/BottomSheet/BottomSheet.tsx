import { createStylesHook, TouchableOpacity } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode, Ref } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { DialogLayer } from "../Overlay";
import { HeaderTitle } from "./HeaderTitle";
import { useSheetAnimation } from "./useSheetAnimation";
import { type BottomSheetHandle, useSheetStatus } from "./useSheetStatus";

interface Props {
  ref?: Ref<BottomSheetHandle>;
  /** Whether the sheet is open when it mounts: 0 for yes, -1 for no. */
  index?: 0 | -1;
  /** Without a title, the sheet's header shows a handle for dragging. */
  title?: string;
  children?: ReactNode;
  /** Called when the sheet starts to slide out. */
  onCloseStart?: () => void;
  /** Called when the sheet has slid out. */
  onClose: () => void;
  /** In points, or as a percentage of the parent's height. */
  height?: number | `${number}%`;
  hideHeader?: boolean;
  modalStyle?: StyleProp<ViewStyle>;
  disableSwipeDown?: boolean;
}

/** A panel that slides in over the lower part of its parent. */
export const BottomSheet = observer(function BottomSheet({
  ref,
  index = 0,
  title,
  children,
  onCloseStart,
  onClose,
  height,
  hideHeader = false,
  modalStyle,
  disableSwipeDown = false,
}: Props) {
  const strings = useStrings();
  const styles = useSheetStyles();
  const sheet = useSheetStatus(index === 0, { onCloseStart, onClose }, ref);
  const { top } = useSafeAreaInsets();
  // Only a sheet that fills the whole screen extends behind the status bar.
  const room = { paddingTop: height === "100%" ? 0 : top };
  const { drag, fading, sliding } = useSheetAnimation(sheet, !disableSwipeDown);
  return sheet.status === "hidden" ? null : (
    <DialogLayer style={[styles.root, room, fading]} aria-label={title} onClose={sheet.startClosing}>
      <TouchableOpacity
        style={StyleSheet.absoluteFill}
        activeOpacity={1}
        accessibilityLabel={strings["preCloseWindow.button"]}
        onPress={sheet.startClosing}
      />
      <GestureDetector gesture={drag}>
        <Animated.View style={[styles.panel, sliding, height ? { height } : null, modalStyle]}>
          {!hideHeader && <HeaderTitle title={title} />}
          {children}
        </Animated.View>
      </GestureDetector>
    </DialogLayer>
  );
});

const useSheetStyles = createStylesHook(({ palette }) =>
  StyleSheet.create({
    root: { justifyContent: "flex-end", backgroundColor: "rgba(0,0,0,0.5)" },
    panel: {
      flexShrink: 1,
      width: "100%",
      maxHeight: "100%",
      borderTopLeftRadius: 16,
      borderTopRightRadius: 16,
      backgroundColor: palette.background,
    },
  }),
);
