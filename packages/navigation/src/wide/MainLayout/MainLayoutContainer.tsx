/*
 * Derives the header's props from the current route and shares them between the header, its popups
 * and the layout. Until the app is ready, both the header and the popups are left out.
 */
import type { ScreenName } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { ScreenProps } from "../../appNavigation";
import { HeaderModals, MainHeader, useIsHeaderModalsFocused, useScreenHeaderWideProps } from "../header";
import { MainLayout } from "./MainLayout";

interface Props extends ScreenProps<ScreenName> {
  /** False while a sign-in, loading or error screen covers the app. */
  isReady: boolean;
  children: ReactNode;
}

export const MainLayoutContainer = observer(function MainLayoutContainer({
  route,
  isReady,
  children,
}: Props) {
  const header = useScreenHeaderWideProps({ route });
  // `undefined` stands for no open menu. Otherwise a menu that is focused before the app is ready
  // would blur the page with no popup above it.
  const { isMenuVisible, areNotificationsVisible } = useIsHeaderModalsFocused(
    isReady ? header.focusedMenu : undefined,
  );
  return (
    <MainLayout
      Header={isReady && <MainHeader {...header} />}
      Modals={isReady && <HeaderModals {...header} />}
      isCovered={isMenuVisible || areNotificationsVisible}
    >
      {children}
    </MainLayout>
  );
});
