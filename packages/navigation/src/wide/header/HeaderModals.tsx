import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { menuLabels } from "ui";
import { HeaderProfileMenu } from "./HeaderProfileMenu";
import { Overlay } from "./Overlay";
import { useIsHeaderModalsFocused } from "./useIsHeaderModalsFocused";
import type { HeaderProps } from "./useScreenHeaderWideProps";

/** The popup of the header that is open, if any. */
export const HeaderModals = observer(function HeaderModals({
  hideProfileMenu = false,
  ...header
}: HeaderProps & { hideProfileMenu?: boolean }) {
  const { languageCode } = useRoot().userPreferenceState;
  const { focusedMenu, toggleMenu } = header;
  const { isMenuVisible } = useIsHeaderModalsFocused(focusedMenu);
  return isMenuVisible && !hideProfileMenu ? (
    <Overlay key="menu" label={menuLabels[languageCode]} step={focusedMenu} onClose={toggleMenu}>
      <HeaderProfileMenu {...header} />
    </Overlay>
  ) : null;
});
