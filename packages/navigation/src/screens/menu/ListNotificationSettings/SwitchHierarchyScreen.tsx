/*
 * Arranges the notification switches for the width of the window. The two main switches and the
 * refresh control are built once and handed to whichever layout is shown. The state comes from the
 * parent, so changing the layout loses neither loaded settings nor unsaved changes.
 */
import { observer } from "mobx-react-lite";
import { CommonRefreshControl, SettingsGroup, SettingsPage, useIsDimensions } from "ui";
import { LgNotificationSettings } from "./LgNotificationSettings";
import type { NotificationSettingsState } from "./NotificationSettingsState";
import { allMessages, notificationSections } from "./notificationSections";
import { SectionSwitches } from "./SectionSwitches";
import { SwitchRow } from "./SwitchRow";

interface Props {
  state: NotificationSettingsState;
  onTelegramToggle: () => void;
}

/** Switches for all notifications, for each section, and for each type of notification. */
export const SwitchHierarchyScreen = observer(function SwitchHierarchyScreen({
  state,
  onTelegramToggle,
}: Props) {
  const isWide = useIsDimensions("lg");
  // `getAreSettingsPending` stays false during the first load, when the rows show skeletons
  // instead. In the wide layout, each card gets this same element.
  const refreshControl = (
    <CommonRefreshControl getIsRefreshing={state.getAreSettingsPending} onRefresh={state.refreshSettings} />
  );
  // The first switch covers all messages, so it is on if at least one of them is. Telegram goes
  // through the callback instead of `state.toggleTelegram`, because the parent may have to open
  // the link prompt first.
  const mainSwitches = (
    <>
      <SwitchRow
        kind="main"
        title="userSettings.notifications.showNotification"
        getIsActive={() => state.getIsActive(allMessages)}
        onToggle={() => state.toggle(allMessages)}
      />
      <SwitchRow
        kind="main"
        title="userSettings.notifications.TelegramNotifications"
        getIsActive={state.getIsTelegramActive}
        onToggle={onTelegramToggle}
      />
    </>
  );
  return isWide ? (
    <LgNotificationSettings state={state} mainSwitches={mainSwitches} refreshControl={refreshControl} />
  ) : (
    <SettingsPage refreshControl={refreshControl}>
      <SettingsGroup>{mainSwitches}</SettingsGroup>
      {notificationSections.map((section) => (
        <SettingsGroup key={section.id}>
          <SectionSwitches state={state} section={section} />
        </SettingsGroup>
      ))}
    </SettingsPage>
  );
});
