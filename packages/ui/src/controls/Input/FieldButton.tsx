import { TouchableOpacity, variance } from "common/views";

/** A button at the right end of a field. Pass it to the field as its `Slot`. */
export const FieldButton = variance(TouchableOpacity)(({ palette }) => ({
  root: {
    alignSelf: "stretch",
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 7,
    minWidth: 50,
    paddingHorizontal: 15,
    borderLeftWidth: 1,
    borderLeftColor: palette.uiSecondary,
  },
}));
