/*
 * Derives the header's props for a settings page from the route, and passes them to the layout,
 * the header and the popups. Until the app is ready, the header and the popups are left out and no
 * menu counts as focused.
 */
import type { ScreenName } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { ScreenProps } from "../../appNavigation";
import { HeaderModals, useScreenHeaderWideProps } from "../header";
import { SettingsHeader } from "./SettingsHeader";
import { SettingsLayout } from "./SettingsLayout";

interface Props extends ScreenProps<ScreenName> {
  /** False while a sign-in, loading or error screen covers the app. */
  isReady: boolean;
  children: ReactNode;
}

export const SettingsLayoutContainer = observer(function SettingsLayoutContainer({
  route,
  isReady,
  children,
}: Props) {
  const header = useScreenHeaderWideProps({ route, isSettings: true });
  // `focusedMenu` must follow the spread, or the value in `header` would replace it and a panel
  // could open too early.
  return (
    <SettingsLayout
      {...header}
      focusedMenu={isReady ? header.focusedMenu : undefined}
      Header={isReady && <SettingsHeader {...header} />}
      Modals={isReady && <HeaderModals hideProfileMenu {...header} />}
    >
      {children}
    </SettingsLayout>
  );
});
