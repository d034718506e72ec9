/*
 * Puts a prompt's content into a scroll view inside a bottom sheet, with space for the bottom safe
 * area.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode, Ref } from "react";
import {
  BottomSheet,
  type BottomSheetHandle,
  EXTRA_BOTTOM_OFFSET,
  SafeAreaInset,
  SafeAreaScrollView,
} from "ui";

interface Props {
  ref?: Ref<BottomSheetHandle>;
  title: string;
  onCloseStart?: () => void;
  /**
   * `PromptStep` passes the navigation's `back` here, so closing the sheet also leaves its screen.
   */
  onClose: () => void;
  children: ReactNode;
}

/** The bottom sheet that contains a prompt on the phone. */
export const PromptSheet = observer(function PromptSheet({ children, ...sheet }: Props) {
  // The spread includes `ref`, which lets the parent control the sheet itself.
  return (
    <BottomSheet {...sheet}>
      <SafeAreaScrollView
        insets={SafeAreaInset.BOTTOM}
        extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
        contentContainerStyle={{ paddingTop: 10, paddingHorizontal: 15 }}
      >
        {children}
      </SafeAreaScrollView>
    </BottomSheet>
  );
});
