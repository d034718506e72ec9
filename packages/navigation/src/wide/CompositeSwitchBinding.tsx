import type { ScreenName } from "core";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentType } from "react";
import type { WidePageProps } from "../helpers";
import { MainLayoutContainer } from "./MainLayout";
import { SettingsLayoutContainer } from "./SettingsLayout";
import { widePages } from "./wideRoutes";

/** A page within its surroundings: the wallets beside it, or the bar of the settings above it. */
export const CompositeSwitchBinding = observer(function CompositeSwitchBinding(
  screen: WidePageProps<ScreenName>,
) {
  const { isReadyToShowUserInterface } = useRoot().appStateHelper;
  const page = widePages[screen.route.name];
  const Page = page?.component as ComponentType<WidePageProps<ScreenName>> | undefined;
  const Layout = page?.isSettings ? SettingsLayoutContainer : MainLayoutContainer;
  return (
    <Layout {...screen} isReady={isReadyToShowUserInterface}>
      {Page && <Page {...screen} />}
    </Layout>
  );
});
