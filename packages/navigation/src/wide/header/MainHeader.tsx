/*
 * Completes the shared header frame with a menu button as its last item, and passes its own props
 * on unchanged.
 */
import { RouteKind, useRoot } from "core";
import { observer } from "mobx-react-lite";
import { menuLabelByLanguage } from "ui";
import { BurgerSvg, CrossSvg } from "ui/icons";
import { HeaderFrame } from "./HeaderFrame";
import { HeaderIconButton } from "./HeaderIconButton";
import { useIsHeaderModalsFocused } from "./useIsHeaderModalsFocused";
import type { HeaderProps } from "./useScreenHeaderWideProps";

/** The header of the main pages, which ends with the menu button. */
export const MainHeader = observer(function MainHeader(props: HeaderProps) {
  const { languageCode } = useRoot().userPreferenceState;
  // Also true while the theme or language list is open, so the cross stays visible there. Pressing
  // it then returns to the menu, because the requested popup differs from the open one. A second
  // press closes the menu.
  const { isMenuVisible } = useIsHeaderModalsFocused(props.focusedMenu);
  return (
    <HeaderFrame
      {...props}
      tail={
        <HeaderIconButton
          testID="main-burger-btn"
          label={menuLabelByLanguage[languageCode]}
          Icon={isMenuVisible ? CrossSvg : BurgerSvg}
          isOpen={isMenuVisible}
          isLast
          onPress={() => props.toggleMenu(RouteKind.LIST_MENU_CATEGORIES_ROUTE)}
        />
      }
    />
  );
});
