import type { BottomTabHeaderProps } from "@react-navigation/bottom-tabs";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { RootScreenHeader } from "ui";
import { useOpen } from "../way";
import { UserStateErrorSm } from "./UserStateErrorSm";

/** The header of the main screens. Over the wallets it tells what restricts the account, if anything does. */
export const MainHeader = observer(function MainHeader({ route, options }: BottomTabHeaderProps) {
  const { userStatusErrorDetector } = useRoot();
  const open = useOpen();
  const hasStatus = route.name === "ListWallets" && userStatusErrorDetector.userStatusError !== undefined;
  return (
    <RootScreenHeader
      title={typeof options.tabBarLabel === "string" ? options.tabBarLabel : ""}
      customTitle={hasStatus ? <UserStateErrorSm onTitlePress={open("ListPersonalData")} /> : undefined}
      unreadNotificationsTotal={0}
      showQrCodeButton
      onBurgerPress={open("ListMenuCategories")}
      onNotificationsPress={open("ListNotifications")}
      onQrCodePress={open("ScanQrCodeScanner")}
    />
  );
});
