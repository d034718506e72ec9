/*
 * Arranges a main page: the header on top, then an optional banner about the account, then the
 * wallets with the page beside them. It loads the news and tips for the user's language itself and
 * hands them to `WideWalletLayout`. The header and the popups come ready-made from the container.
 */
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { View } from "react-native";
import { Layers } from "ui";
import { useAppNavigation } from "../../appNavigation";
import { useFetchWalletNews, useFetchWalletTips } from "../../screens/wallets/news";
import { WideWalletLayout } from "../../screens/wallets/wideWalletLayout";
import { PageArea } from "../PageArea";
import { WideLayoutBackground } from "../WideLayoutBackground";
import { UserStateErrorLg } from "./UserStateErrorLg";

interface Props {
  /**
   * May be `false`, which renders nothing and leaves the page with the full height. The same holds
   * for `Modals`.
   */
  Header: ReactNode;
  Modals: ReactNode;
  /** Whether a popup covers the page. */
  isCovered: boolean;
  children: ReactNode;
}

/** The layout of the main pages: the header, and the current page next to the wallets. */
export const MainLayout = observer(function MainLayout({ Header, Modals, isCovered, children }: Props) {
  const { contentServiceRestClient, userPreferenceState, userStatusErrorDetector } = useRoot();
  const news = useFetchWalletNews(userPreferenceState.languageCode, contentServiceRestClient);
  const appNavigation = useAppNavigation();
  const tips = useFetchWalletTips(userPreferenceState.languageCode);
  // `Modals` is a sibling of `PageArea`, not a child, because the blur for `isCovered` would
  // otherwise apply to the popups too.
  return (
    <WideLayoutBackground>
      {Header}
      <View style={{ flex: 1 }}>
        <Layers>
          <PageArea isCovered={isCovered}>
            {userStatusErrorDetector.userStatusError !== undefined && (
              <UserStateErrorLg onPress={() => appNavigation.open("ShowProfile")} />
            )}
            <WideWalletLayout news={news} tips={tips}>
              {children}
            </WideWalletLayout>
          </PageArea>
          {Modals}
        </Layers>
      </View>
    </WideLayoutBackground>
  );
});
