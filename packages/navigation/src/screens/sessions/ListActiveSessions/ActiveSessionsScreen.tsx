/*
 * Renders the active sessions in one scrolling list. The current session sits in the list header,
 * above the rows for the other sessions, so both parts scroll together. The screen loads nothing
 * and ends nothing itself: it draws what its props hold, and a press on another session only hands
 * that session's id to the callback.
 */
import type { OpaqueId } from "api";
import { variance } from "common/views";
import { type SessionListItem, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { EXTRA_BOTTOM_OFFSET, Heading, SafeAreaFlatList, SafeAreaInset } from "ui";
import { SessionRow, SessionSkeleton } from "../SessionRow";

interface Props {
  /** `undefined` while the sessions are loading. */
  current?: SessionListItem;
  /**
   * While this is `undefined`, it counts as an empty list, so neither rows nor the heading for
   * other sessions appear.
   */
  other?: readonly SessionListItem[];
  /**
   * Gets the id of the pressed row. The row of the current session has no press handler, so it
   * can't be ended from here.
   */
  promptConfirmationToEndSession: (sessionId: OpaqueId) => void;
}

/** The phone's list of sessions, which starts with the session on this device. */
export const ActiveSessionsScreen = observer(function ActiveSessionsScreen({
  current,
  other = [],
  promptConfirmationToEndSession,
}: Props) {
  const strings = useStrings();
  return (
    <SafeAreaFlatList
      insets={SafeAreaInset.BOTTOM}
      extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
      data={other}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <SessionRow session={item} isActive onPress={() => promptConfirmationToEndSession(item.id)} />
      )}
      ListHeaderComponent={
        <>
          <SessionHeader title={strings["secureSettingsScreen.activeSessions.current"]} />
          {current ? <SessionRow session={current} isActive /> : <SessionSkeleton />}
          {other.length > 0 && (
            <SessionHeader title={strings["secureSettingsScreen.activeSessions.others"]} />
          )}
        </>
      }
    />
  );
});

function SessionHeader({ title }: { title: string }) {
  return (
    <TitleRow>
      <Title>{title}</Title>
    </TitleRow>
  );
}

const TitleRow = variance(View)(({ palette }) => ({
  root: { padding: 15, borderBottomWidth: 1, borderBottomColor: palette.uiSecondary },
}));

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 16, lineHeight: 20, color: palette.textPrimary },
}));
