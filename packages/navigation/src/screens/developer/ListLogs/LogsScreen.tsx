/*
 * The list that both log containers share. Each of them passes its records together with the title
 * and action of the one button above them, so this screen never changes a log itself. Every record
 * becomes a `LogRecordItem`, with a thin line between neighbours.
 */
import { ScrollView, useTheme, variance } from "common/views";
import type { LogRecord } from "core";
import { observer } from "mobx-react-lite";
import { Button, View } from "react-native";
import { SafeAreaFlatList, SafeAreaInset } from "ui";
import { LogRecordItem } from "./LogRecordItem";

interface Props {
  /**
   * The ids serve as list keys, so they must be unique within the array.
   */
  logRecords: readonly LogRecord[];
  buttonText: string;
  /**
   * What the button does is up to the container: one clears its log, the other copies it.
   */
  onButtonPress: () => void;
}

export const LogsScreen = observer(function LogsScreen({ logRecords, buttonText, onButtonPress }: Props) {
  const { palette } = useTheme();
  return (
    <SafeAreaFlatList
      insets={SafeAreaInset.BOTTOM}
      // Without this, new records of the debug log wouldn't appear, because the log always returns the same array.
      extraData={logRecords.length}
      data={logRecords}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <LogRecordItem record={item} />}
      ItemSeparatorComponent={Line}
      ListHeaderComponent={
        <ScrollView
          horizontal
          overScrollMode="never"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={{ padding: 10 }}
        >
          <Button color={palette.error} title={buttonText} onPress={onButtonPress} />
        </ScrollView>
      }
    />
  );
});

const Line = variance(View)(({ palette }) => ({ root: { height: 1, backgroundColor: palette.foreground } }));
