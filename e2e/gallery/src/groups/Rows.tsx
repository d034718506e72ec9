/*
 * Shows the rows that menus and settings are made of, along with a collapsible container and the
 * information blocks. Presses on rows are written to one state, which the first sample's title
 * displays, even for rows of the second sample. The toggle and the collapsible part each have a
 * state of their own, so they don't affect that title.
 */
import { useState } from "react";
import { View } from "react-native";
import {
  Button,
  CollapsableContainer,
  InfoBlock,
  ItemCol,
  ItemTitle,
  ItemTouchable,
  ItemTouchableWithLabel,
  ListItemWithUnderline,
  Separator,
  TouchableListItemVariant,
} from "ui";
import { AuthLockSvg, BellSvg, KeysSvg } from "ui/icons";
import { Sample } from "../Sample";

/**
 * The long German title checks how a row copes with text that may not fit on one line, next to a
 * selection mark. Each information block is shown in one of its kinds, with the first one leaving
 * the kind out to get the default.
 */
export function Rows() {
  // Keeps only the latest press. The disabled row has a handler too, so a press that got through
  // would be visible as "disabled row" in the title.
  const [pressed, setPressed] = useState("nothing");
  // The row reads this through `getIsActive`, a function that is created anew on each render and
  // so returns the current value. As `onToggle` stores the opposite of its argument, it treats the
  // argument as the state before the press: false switches the row on.
  const [isOn, setOn] = useState(false);
  // Drives both the button's title and the container, so "Less" always goes with the expanded
  // state. The "Below" text after the container makes it visible how the following content moves
  // when the container opens or closes.
  const [isExpanded, setExpanded] = useState(false);
  return (
    <>
      <Sample title={`ListItemWithUnderline, pressed: ${pressed}`}>
        <View>
          <ListItemWithUnderline Icon={KeysSvg} title="Change PIN" onPress={() => setPressed("row")} />
          <ListItemWithUnderline
            Icon={AuthLockSvg}
            title="Zwei-Faktor-Authentifizierung über eine Authenticator-App"
            selected
            onPress={() => setPressed("selected row")}
          />
          <ListItemWithUnderline
            Icon={BellSvg}
            title="Notifications"
            switched
            getIsActive={() => isOn}
            onToggle={(value) => setOn(!value)}
          />
          <ListItemWithUnderline title="Not now" disabled last onPress={() => setPressed("disabled row")} />
        </View>
      </Sample>
      <Sample title="ItemTouchable, ItemTouchableWithLabel">
        <View>
          <ItemTouchable variant={TouchableListItemVariant.Danger} onPress={() => setPressed("danger")}>
            <ItemTitle>Delete account</ItemTitle>
          </ItemTouchable>
          <Separator />
          <ItemTouchable second onPress={() => setPressed("second")}>
            <ItemCol icon>
              <ItemTitle>Denser</ItemTitle>
            </ItemCol>
          </ItemTouchable>
          <ItemTouchableWithLabel selected onPress={() => setPressed("label")}>
            <ItemTitle>Selected</ItemTitle>
          </ItemTouchableWithLabel>
          <ItemTouchableWithLabel onPress={() => setPressed("label")}>
            <ItemTitle>Other</ItemTitle>
          </ItemTouchableWithLabel>
        </View>
      </Sample>
      <Sample title="CollapsableContainer">
        <Button title={isExpanded ? "Less" : "More"} onPress={() => setExpanded(!isExpanded)} />
        <CollapsableContainer expanded={isExpanded} topOffset={10}>
          <View style={{ gap: 10 }}>
            <InfoBlock kind="warning" text="Only you can see this comment." />
            <Button title="Inside" />
          </View>
        </CollapsableContainer>
        <ItemTitle>Below</ItemTitle>
      </Sample>
      <Sample title="InfoBlock">
        <InfoBlock text="Fees change with the network's load." />
        <InfoBlock
          kind="warning"
          text="Two-factor authentication is switched off. Anyone with your PIN can send."
        />
        <InfoBlock kind="success" text="Your address is confirmed." />
        <InfoBlock kind="danger" text="Your documents have expired." />
      </Sample>
    </>
  );
}
