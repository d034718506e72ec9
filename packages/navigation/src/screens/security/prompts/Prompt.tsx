/*
 * Draws the frame around a prompt's content, which scrolls if it's too tall, and adds a close
 * button. The width of the window decides between the two layouts.
 */
import { ScrollView, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { type ReactNode, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BottomSheet, type BottomSheetHandle, CloseButton, ModalBackdrop, useIsDimensions } from "ui";

interface Props {
  /** Announced by screen readers. Set it if the prompt has no heading. */
  label?: string;
  onClose: () => void;
  children: ReactNode;
}

/** A prompt on top of a screen. It's a sheet on the phone, and a dialog in wide windows. */
export const Prompt = observer(function Prompt({ label, onClose, children }: Props) {
  // Added to the sheet's padding so that the system's bar doesn't cover the end of the content. An
  // inset of 34 gives 49.
  const { bottom } = useSafeAreaInsets();
  // The sheet's close button moves the sheet to index -1 through this handle and doesn't call
  // onClose itself. The sheet has to do that once it's closed.
  const sheet = useRef<BottomSheetHandle>(null);
  return useIsDimensions("lg") ? (
    <ModalBackdrop aria-label={label} onClose={onClose}>
      <Panel>
        <ScrollView contentContainerStyle={styles.dialog}>{children}</ScrollView>
        <CloseButton testID="close" onPress={onClose} />
      </Panel>
    </ModalBackdrop>
  ) : (
    <BottomSheet ref={sheet} title={label} hideHeader onClose={onClose}>
      <ScrollView
        overScrollMode="never"
        contentContainerStyle={[styles.sheet, { paddingBottom: bottom + 15 }]}
      >
        {children}
      </ScrollView>
      <CloseButton testID="close" onPress={() => sheet.current?.snapToIndex(-1)} />
    </BottomSheet>
  );
});

/**
 * The limits of 100% let the panel shrink in a smaller space.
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

const styles = StyleSheet.create({
  dialog: { padding: 30, paddingTop: 50 },
  sheet: { paddingTop: 40, paddingHorizontal: 15 },
});
