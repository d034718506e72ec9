import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import type { SwitchLayoutProps } from "common/views";
import { type ScreenName, useRoot } from "core";
import { observer } from "mobx-react-lite";
import type { ScreenProps } from "../appNavigation";
import { MainLayoutContainer } from "./MainLayout";
import { SettingsLayoutContainer } from "./SettingsLayout";
import type { WidePage } from "./WideRoute";
import { widePages } from "./wideRoutes";

/**
 * The layout around the current page, with the wallets next to it or the settings bar above it. It stays mounted when
 * the next page has the same layout, so that the wallet list keeps its scroll position.
 */
export const CompositeSwitchBinding = observer(function CompositeSwitchBinding({
  state,
  descriptors,
  children,
}: SwitchLayoutProps) {
  const { isReadyToShowUserInterface } = useRoot().appStateHelper;
  const page = descriptors[state.routes[0]?.key ?? ""];
  if (!page) {
    return null;
  }
  const { navigation, route } = page as unknown as ScreenProps<ScreenName>;
  const pages: Partial<Record<ScreenName, WidePage>> = widePages;
  const Layout = pages[route.name]?.isSettings ? SettingsLayoutContainer : MainLayoutContainer;
  return (
    <NavigationContext value={page.navigation}>
      <NavigationRouteContext value={page.route}>
        <Layout navigation={navigation} route={route} isReady={isReadyToShowUserInterface}>
          {children}
        </Layout>
      </NavigationRouteContext>
    </NavigationContext>
  );
});
