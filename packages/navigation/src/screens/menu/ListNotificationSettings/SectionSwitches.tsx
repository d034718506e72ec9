/*
 * Renders one section as a group of rows: a switch for the section as a whole, then a separator
 * and a switch for each message. Both kinds use the same two methods of the state, which take a
 * list of messages, so a single message is passed as a list of one.
 */
import { TouchableOpacity, useTheme } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Fragment } from "react";
import { Separator } from "ui";
import { HelpSvg } from "ui/icons";
import type { NotificationSettingsState } from "./NotificationSettingsState";
import type { NotificationSection } from "./notificationSections";
import { SwitchRow } from "./SwitchRow";

interface Props {
  state: NotificationSettingsState;
  section: NotificationSection;
}

/** The switch of a section, followed by a switch for each type of notification in it. */
export const SectionSwitches = observer(function SectionSwitches({
  state,
  section: { title, messages },
}: Props) {
  const { location } = useRoot();
  const strings = useStrings();
  const { palette } = useTheme();
  // The rows get functions instead of values. The state is then read while a row renders, not
  // here, so a toggle doesn't re-render the whole section. The section's switch is on as soon as
  // one message is on: with one of five active, a press switches that one off, and the next press
  // switches on all five.
  return (
    <>
      <SwitchRow
        kind="section"
        title={title}
        getIsActive={() => state.getIsActive(messages)}
        onToggle={() => state.toggle(messages)}
      />
      {messages.map((message) => {
        const { id, help } = message;
        // Only messages with a help page get the icon. Its `hitSlop` enlarges the touch area from
        // 17 to 17 + 2 × 12 = 41.
        return (
          <Fragment key={id}>
            <Separator style={{ marginRight: 15 }} />
            <SwitchRow
              kind="message"
              title={message.title}
              getIsActive={() => state.getIsActive([message])}
              onToggle={() => state.toggle([message])}
            >
              {help && (
                <TouchableOpacity
                  testID={`${id}_faq_icon`}
                  accessibilityLabel={strings["2fa.tooltip"]}
                  hitSlop={12}
                  onPress={() => void location.open(help)}
                >
                  <HelpSvg width={17} height={17} color={palette.uiMain} />
                </TouchableOpacity>
              )}
            </SwitchRow>
          </Fragment>
        );
      })}
    </>
  );
});
