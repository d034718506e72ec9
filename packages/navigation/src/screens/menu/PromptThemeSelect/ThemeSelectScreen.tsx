/*
 * Offers the themes in a bottom sheet. A choice and the cancel button end in the same way: they
 * tell the sheet to slide away, and the sheet then calls `onClose`, where the caller can remove
 * the screen.
 */
import type { ThemeKind } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import {
  BottomSheet,
  type BottomSheetHandle,
  Button,
  ButtonVariant,
  SafeAreaInset,
  SafeAreaLayout,
} from "ui";
import { ThemeSelect } from "../../../parts";

interface Props {
  currentTheme: ThemeKind;
  onChangeTheme: (kind: ThemeKind) => void;
  /** Called when the sheet has closed, whether or not the user has chosen a theme. */
  onClose: () => void;
}

export const ThemeSelectScreen = observer(function ThemeSelectScreen({
  currentTheme,
  onChangeTheme,
  onClose,
}: Props) {
  const strings = useStrings();
  const sheet = useRef<BottomSheetHandle>(null);
  // Index -1 is the closed position. `onClose` isn't called here, because the screen would then
  // disappear before the sheet has slid out.
  const slideAway = () => sheet.current?.snapToIndex(-1);
  return (
    <BottomSheet ref={sheet} title={strings["themeSelect.title"]} onClose={onClose}>
      <SafeAreaLayout
        insets={SafeAreaInset.BOTTOM}
        extra={{ bottom: 15 }}
        style={{ gap: 30, paddingHorizontal: 15 }}
      >
        <ThemeSelect
          currentTheme={currentTheme}
          onChangeTheme={(kind) => {
            // The theme is applied first, so the sheet is already on its way out in the new
            // colours.
            onChangeTheme(kind);
            slideAway();
          }}
        />
        <Button
          variant={ButtonVariant.PrimaryLight}
          title={strings["themeSelect.buttonCancel"]}
          onPress={slideAway}
        />
      </SafeAreaLayout>
    </BottomSheet>
  );
});
