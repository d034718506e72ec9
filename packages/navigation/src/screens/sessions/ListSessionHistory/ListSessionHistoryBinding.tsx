/*
 * Connects the sign-in history state to its list, and leaves room for the bottom inset and an
 * extra offset.
 */
import { EXTRA_BOTTOM_OFFSET, SafeAreaInset } from "ui";
import { SessionsHistoryList } from "./SessionsHistoryList";
import { useSessionHistoryBindingState } from "./useSessionHistoryBindingState";

export function ListSessionHistoryBinding() {
  return (
    <SessionsHistoryList
      state={useSessionHistoryBindingState()}
      insets={SafeAreaInset.BOTTOM}
      extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
    />
  );
}
