/*
 * Renders a record recursively: a value that `isRecord` accepts gets its own indented
 * `PrettyJsonDisplay`, and other values are turned into text after their key.
 */
import { isRecord } from "common";
import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";

/** Shows each key with its value. Nested objects are indented. */
export const PrettyJsonDisplay = observer(function PrettyJsonDisplay({
  json,
}: {
  json: Record<string, unknown>;
}) {
  // For `{ a: 1, b: { c: 2 } }` this gives "a: 1", then "b:", and below it "c: 2", indented by 10.
  return (
    <View>
      {Object.entries(json).map(([key, value]) => (
        <View key={key}>
          <Line>
            <Key>{key}:</Key>
            {!isRecord(value) && ` ${value}`}
          </Line>
          {isRecord(value) && (
            <View style={{ marginLeft: 10 }}>
              <PrettyJsonDisplay json={value} />
            </View>
          )}
        </View>
      ))}
    </View>
  );
});

const Line = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 14, color: palette.textMain },
}));

/**
 * Sets only the weight, because text nested in `Line` inherits its size and colour.
 */
const Key = variance(Text)(({ fontByWeight }) => ({ root: fontByWeight("700") }));
