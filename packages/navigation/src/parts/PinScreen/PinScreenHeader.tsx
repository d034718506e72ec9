import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { BackAndVersionRow } from "../BackAndVersionRow";
import { useSpacingByWindowShape } from "./useSpacingByWindowShape";

interface Props {
  version: string;
  onCancel: () => void;
  /** The text of the back button. If it's empty, the button shows an arrow. */
  backText: string;
}

export const PinScreenHeader = observer(function PinScreenHeader({ version, onCancel, backText }: Props) {
  const marginBottom = useSpacingByWindowShape({ wide: 0, low: 30, high: 80 });
  return (
    <View style={{ alignSelf: "stretch", marginBottom }}>
      <BackAndVersionRow isOnColor appVersion={version} onBack={onCancel} backText={backText} />
    </View>
  );
});
