/*
 * Chooses the one popup to draw from `focusedMenu`: the notifications, the profile menu with its
 * theme and language lists, or nothing. `hideProfileMenu` suppresses the menu and its lists, but
 * not the notifications.
 */
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { menuLabelByLanguage } from "ui";
import { NotificationsMenu } from "../wideRoutes";
import { HeaderDropdown } from "./HeaderDropdown";
import { HeaderProfileMenu } from "./HeaderProfileMenu";
import { Overlay } from "./Overlay";
import { useIsHeaderModalsFocused } from "./useIsHeaderModalsFocused";
import type { HeaderProps } from "./useScreenHeaderWideProps";

/** The open popup of the header, if any. */
export const HeaderModals = observer(function HeaderModals({
  hideProfileMenu = false,
  ...header
}: HeaderProps & { hideProfileMenu?: boolean }) {
  const { languageCode } = useRoot().userPreferenceState;
  const strings = useStrings();
  const { focusedMenu, toggleMenu } = header;
  const { isMenuVisible, areNotificationsVisible } = useIsHeaderModalsFocused(focusedMenu);
  if (areNotificationsVisible) {
    return (
      <Overlay key="notifications" label={strings["headerNotificationsPopup.title"]} onClose={toggleMenu}>
        <HeaderDropdown tall>
          <NotificationsMenu />
        </HeaderDropdown>
      </Overlay>
    );
  }
  // The key differs from that of the notifications, so React mounts a new overlay when one
  // replaces the other. Between the menu and its lists the overlay stays mounted, and the changed
  // `step` makes it take the focus again.
  return isMenuVisible && !hideProfileMenu ? (
    <Overlay key="menu" label={menuLabelByLanguage[languageCode]} step={focusedMenu} onClose={toggleMenu}>
      <HeaderProfileMenu {...header} />
    </Overlay>
  ) : null;
});
