/*
 * Shows one centred, localized line of text. It takes no props and checks nothing itself, so
 * whoever renders it decides when, as `SendCryptoModal` does with `getHasNoCommission`.
 */
import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text } from "react-native";

/** Warns the user that transactions without a fee take longer. */
export const NoCommissionNotice = observer(function NoCommissionNotice() {
  const strings = useStrings();
  return <Notice>{strings["Send.Step.Message.NoCommission"]}</Notice>;
});

const Notice = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    fontSize: 14,
    lineHeight: 19,
    textAlign: "center",
    color: palette.textAdditional2,
  },
}));
