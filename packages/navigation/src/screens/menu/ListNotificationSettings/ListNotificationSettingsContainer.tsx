/*
 * Owns the state of the notification switches for as long as the screen is mounted. It starts the
 * loading, flushes unsaved changes when the user leaves, and decides what a press on the Telegram
 * switch does.
 */
import { batchDisposers } from "common";
import { useRoot } from "core";
import { reaction } from "mobx";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { useRetryUntilLoaded } from "../../../loading";
import { NotificationSettingsState } from "./NotificationSettingsState";
import { SwitchHierarchyScreen } from "./SwitchHierarchyScreen";

interface Props {
  getIsTransitioning: () => boolean;
  goToLinkTelegram: () => void;
}

export const ListNotificationSettingsContainer = observer(function ListNotificationSettingsContainer({
  getIsTransitioning,
  goToLinkTelegram,
}: Props) {
  const root = useRoot();
  // Created once per mount, so that a re-render can't discard unsaved changes. The state keeps the
  // first `getIsTransitioning` that it gets.
  const [state] = useState(() => new NotificationSettingsState(root, getIsTransitioning));
  useRetryUntilLoaded(state.refreshSettings);
  // Save both when the app becomes inactive and on unmount. `saveNow` does nothing without a
  // scheduled save, so running it twice is harmless.
  useEffect(
    () =>
      batchDisposers(
        reaction(() => !root.appWindowState.isActive, state.saveNow),
        state.saveNow,
      ),
    [root, state],
  );
  const toggleTelegram = () => {
    const { account } = root.accountStore;
    // Also check the id, because not every Telegram user has a user name.
    const isLinked = Boolean(account?.telegram_username || account?.telegram_uid);
    // An active switch can be turned off even if no account is linked.
    if (isLinked || state.getIsTelegramActive()) {
      state.toggleTelegram();
    } else {
      goToLinkTelegram();
    }
  };
  return <SwitchHierarchyScreen state={state} onTelegramToggle={toggleTelegram} />;
});
