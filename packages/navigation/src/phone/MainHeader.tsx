import type { BottomTabHeaderProps } from "@react-navigation/bottom-tabs";
import { useIsFocused } from "@react-navigation/native";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useContext } from "react";
import { InitialFocusContext, RootScreenHeader } from "ui";
import { useAppNavigation } from "../appNavigation";
import { UserStateErrorSm } from "./UserStateErrorSm";

/**
 * The header of the main screens. If the account is restricted, the header of the wallet list shows the reason instead
 * of a title.
 */
export const MainHeader = observer(function MainHeader({ route, options }: BottomTabHeaderProps) {
  const { userStatusErrorDetector } = useRoot();
  const appNavigation = useAppNavigation();
  const hasStatus = route.name === "ListWallets" && userStatusErrorDetector.userStatusError !== undefined;
  // Screen readers must start at the title of the open tab, and not at those of the other tabs, which stay mounted.
  const initialFocus = useContext(InitialFocusContext);
  return (
    <InitialFocusContext value={useIsFocused() ? initialFocus : undefined}>
      <RootScreenHeader
        title={typeof options.tabBarLabel === "string" ? options.tabBarLabel : ""}
        customTitle={
          hasStatus ? (
            <UserStateErrorSm onTitlePress={() => appNavigation.open("ListPersonalData")} />
          ) : undefined
        }
        unreadNotificationsTotal={0}
        showQrCodeButton
        onBurgerPress={() => appNavigation.open("ListMenuCategories")}
        onNotificationsPress={() => appNavigation.open("ListNotifications")}
        onQrCodePress={() => appNavigation.open("ScanQrCodeScanner")}
      />
    </InitialFocusContext>
  );
});
