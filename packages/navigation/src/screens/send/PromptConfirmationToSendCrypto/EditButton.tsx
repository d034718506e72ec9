import { TouchableOpacity, useTheme } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { EditSvg } from "ui/icons";

/** Opens the screen where the user can change one detail of the withdrawal. */
export const EditButton = observer(function EditButton({
  label,
  onPress,
}: {
  /** The name of the withdrawal detail, for screen readers. */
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
