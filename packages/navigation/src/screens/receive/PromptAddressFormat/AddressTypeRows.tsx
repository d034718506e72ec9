/*
 * Renders a pressable row for each address type, with a badge on the default one. It keeps no
 * selection: a press hands the type to `onSelect`. The rows are disabled while an address is being
 * created, so that a second press doesn't request another.
 */
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Fragment } from "react";
import { Text } from "react-native";
import { Separator, TouchableListItem } from "ui";

interface Props {
  types: readonly string[];
  /**
   * If this is `undefined`, no row has the badge.
   */
  defaultType?: string;
  /** Whether an address is being created. */
  disabled: boolean;
  onSelect: (type: string) => void;
}

export const AddressTypeRows = observer(function AddressTypeRows({
  types,
  defaultType,
  disabled,
  onSelect,
}: Props) {
  const strings = useStrings();
  // The types are also the keys, so they must be unique. Separators only go between rows: three
  // types have two.
  return types.map((type, index) => (
    <Fragment key={type}>
      {index > 0 && <Separator />}
      <Row disabled={disabled} onPress={() => onSelect(type)}>
        <Name>{type}</Name>
        {type === defaultType && <Badge>{strings["lgAddressTypeScreen.recommended"]}</Badge>}
      </Row>
    </Fragment>
  ));
});

const Row = variance(TouchableListItem)(() => ({ root: { minHeight: 59, padding: 15 } }));

const Name = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 16, color: palette.textPrimary },
}));

const Badge = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("500"),
    marginLeft: 10,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: palette.primary,
    borderRadius: 12,
    fontSize: 12,
    color: palette.primary,
  },
}));
