/*
 * Shows the same children in one of two frames, depending on the window size. In the dialog, both
 * the area around the panel and the close button call `onClose` directly. In the sheet, the close
 * button only tells the sheet to move, and `onClose` is handed to the sheet itself.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { type ReactNode, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { ScrollView } from "react-native-gesture-handler";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ModalContainer } from "../../controls";
import { CrossSvg } from "../../icons";
import { useIsDimensions } from "../../theme";
import { BottomSheet, type BottomSheetHandle } from "../BottomSheet";

interface Props {
  onClose: () => void;
  children: ReactNode;
}

/** Opens over a screen: a sheet on the phone, a dialog in wide windows. */
export const Prompt = observer(function Prompt({ onClose, children }: Props) {
  // Added to the sheet's bottom padding, so that the end of the content can scroll clear of the
  // inset: an inset of 34 gives 49.
  const { bottom } = useSafeAreaInsets();
  const strings = useStrings();
  // Lets the close button act on the sheet instead of calling `onClose` and skipping the sheet's
  // own closing.
  const sheet = useRef<BottomSheetHandle>(null);
  // Crossing this size while the prompt is open mounts the children anew in the other frame, so
  // state kept inside them is lost.
  return useIsDimensions("lg") ? (
    <Backdrop accessibilityViewIsModal>
      <TouchableOpacity
        style={StyleSheet.absoluteFill}
        activeOpacity={1}
        accessibilityLabel={strings["preCloseWindow.button"]}
        onPress={onClose}
      />
      <Panel>
        <ScrollView contentContainerStyle={styles.dialog}>{children}</ScrollView>
        <CloseButton onPress={onClose} />
      </Panel>
    </Backdrop>
  ) : (
    <BottomSheet ref={sheet} hideHeader onClose={onClose}>
      <ScrollView
        overScrollMode="never"
        contentContainerStyle={[styles.sheet, { paddingBottom: bottom + 15 }]}
      >
        {children}
      </ScrollView>
      <CloseButton onPress={() => sheet.current?.snapToIndex(-1)} />
    </BottomSheet>
  );
});

const CloseButton = observer(function CloseButton({ onPress }: { onPress: () => void }) {
  const strings = useStrings();
  const { palette } = useTheme();
  return (
    <Close
      testID="close"
      accessibilityLabel={strings["preCloseWindow.button"]}
      hitSlop={10}
      onPress={onPress}
    >
      <CrossSvg width={16} height={16} color={palette.uiMain} />
    </Close>
  );
});

/**
 * The padding keeps the panel 20 away from the window edges.
 */
const Backdrop = variance(ModalContainer)(({ palette, chroma }) => ({
  root: { padding: 20, backgroundColor: chroma(palette.blackout).alpha(0.7).hex() },
}));

/**
 * Shrinks below 600 when there is less room. Content taller than the available height scrolls
 * inside the panel.
 */
const Panel = variance(View)(({ palette }) => ({
  root: {
    width: 600,
    maxWidth: "100%",
    maxHeight: "100%",
    borderRadius: 10,
    backgroundColor: palette.background,
  },
}));

/**
 * Rendered after the scroll view, so it lies on top and stays in place while the content scrolls.
 */
const Close = variance(TouchableOpacity)(({ palette }) => ({
  root: {
    position: "absolute",
    top: 15,
    right: 15,
    width: 32,
    height: 32,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 16,
    backgroundColor: palette.uiPrimary,
  },
}));

/**
 * The close button ends 15 + 32 = 47 below the top edge, so the dialog's content starts just under
 * it at 50.
 */
const styles = StyleSheet.create({
  dialog: { padding: 30, paddingTop: 50 },
  sheet: { paddingTop: 40, paddingHorizontal: 15 },
});
