/*
 * Demonstrates tooltips and bottom sheets, including a tooltip at the end of the page. The sheets
 * are controlled through refs rather than props: they start closed at index -1, a button snaps
 * them to index 0, and choosing a network snaps the first one back to -1. Choices and closings of
 * that sheet are collected in a log that stands on the screen behind it.
 */
import { useTheme } from "common/views";
import { useRef, useState } from "react";
import { Text, View } from "react-native";
import {
  BottomSheet,
  type BottomSheetHandle,
  Button,
  ListItemWithUnderline,
  Tooltip,
  TooltipVariant,
} from "ui";
import { Sample } from "../Sample";
import { Screen } from "../Screen";

/**
 * The names also serve as React keys, so they must be unique.
 */
const NETWORKS = ["Bitcoin", "Ethereum", "Tron"];

export function Sheets() {
  const { palette } = useTheme();
  // Each sheet needs its own ref, as a shared one would point to only one of them. A ref is null
  // until its sheet is mounted, hence the optional calls in the handlers.
  const sheet = useRef<BottomSheetHandle>(null);
  const drawer = useRef<BottomSheetHandle>(null);
  // Keeps the order of events, so the text shows not only that the sheet closed but also what was
  // chosen before.
  const [log, setLog] = useState<string[]>([]);
  // The updater form matters here, because a choice and the closing it causes can both be noted
  // before the next render. Appending to `log` directly would then lose the first of them.
  const note = (event: string) => setLog((latest) => [...latest, event]);
  return (
    <>
      <Sample title="Tooltip">
        <View style={{ flexDirection: "row", justifyContent: "space-between" }}>
          {Object.values(TooltipVariant).map((variant) => (
            <Tooltip
              key={variant}
              title="No commission"
              text="Transactions without a commission may take three hours or more to complete."
              closeText="Close"
              variant={variant}
            />
          ))}
        </View>
      </Sample>
      <Sample title="BottomSheet">
        <Screen>
          <Button title="Choose a network" onPress={() => sheet.current?.snapToIndex(0)} />
          <Text style={{ color: palette.textMain }}>{log.join()}</Text>
          <BottomSheet ref={sheet} index={-1} title="Network" onClose={() => note("closed")}>
            <View style={{ paddingBottom: 20 }}>
              {NETWORKS.map((name) => (
                <ListItemWithUnderline
                  key={name}
                  title={name}
                  onPress={() => {
                    // Noted before the sheet is told to close, so the name precedes "closed" in
                    // the log, as in "Tron,closed".
                    note(name);
                    // Index -1 is the closed position, the same one the sheet starts in.
                    sheet.current?.snapToIndex(-1);
                  }}
                />
              ))}
            </View>
          </BottomSheet>
        </Screen>
      </Sample>
      <Sample title="With a handle, covers half of the screen">
        <Screen>
          <Button title="Open the sheet" onPress={() => drawer.current?.snapToIndex(0)} />
          <BottomSheet ref={drawer} index={-1} height="50%" onClose={() => {}}>
            <Text style={{ padding: 15, color: palette.textMain }}>Drag me down</Text>
          </BottomSheet>
        </Screen>
      </Sample>
      <Sample title="Tooltip at the lower edge">
        <Tooltip title="At the end of the page" text="Opens upwards." closeText="Close" />
      </Sample>
    </>
  );
}
