import { variance } from "common/views";
import type { ReactElement } from "react";
import { type RefreshControlProps, View } from "react-native";
import { CARD_INSET, CardRow, LgProfileCardContainer } from "ui/cards";
import type { NotificationSettingsState } from "./NotificationSettingsState";
import { notificationSections } from "./notificationSections";
import { SectionSwitches } from "./SectionSwitches";

interface Props {
  state: NotificationSettingsState;
  mainSwitches: ReactElement;
  refreshControl: ReactElement<RefreshControlProps>;
}

/** The wide layout: the main switches in a bar, and below it a card for each section. */
export function LgNotificationSettings({ state, mainSwitches, refreshControl }: Props) {
  return (
    <Page>
      <Bar>{mainSwitches}</Bar>
      <CardRow>
        {notificationSections.map((section) => (
          <Card key={section.id} refreshControl={refreshControl}>
            <SectionSwitches state={state} section={section} />
          </Card>
        ))}
      </CardRow>
    </Page>
  );
}

const Page = variance(View)(() => ({
  root: { flex: 1, gap: 20 },
}));

const Bar = variance(View)(({ palette, mediaQuery }) => ({
  root: {
    flexDirection: "row",
    overflow: "hidden",
    borderRadius: 8,
    backgroundColor: palette.background,
    ...mediaQuery(CARD_INSET),
  },
}));

const Card = variance(LgProfileCardContainer)(
  () => ({ root: { maxHeight: 429 } }),
  // Turn off nested scrolling. Otherwise, Android passes the rest of a swipe to the refresh control, whose spinner then
  // stays on the screen.
  () => ({ nestedScrollEnabled: false }),
);
