import { TouchableOpacity, useTheme } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { EditSvg } from "ui/icons";

/** Leads to where a fact can be changed. */
export const EditButton = observer(function EditButton({
  label,
  onPress,
}: {
  /** Of the fact. */
  label: string;
  onPress: () => void;
}) {
  const strings = useStrings();
  const { palette } = useTheme();
  return (
    <TouchableOpacity
      accessibilityLabel={`${strings["exchangeComfirmScreen.edit"]}: ${label}`}
      hitSlop={12}
      onPress={onPress}
    >
      <EditSvg width={18} height={18} color={palette.info} />
    </TouchableOpacity>
  );
});
