import { variance } from "common/views";
import { View } from "react-native";
import { Qr } from "ui";

/**
 * A QR code for another device to scan, on a card that is white in both themes. The card leaves a margin around the
 * code, because scanners need one.
 */
export function QrCodeCard({ text, testID }: { text: string; testID?: string }) {
  return (
    <Paper testID={testID}>
      <Qr text={text} />
    </Paper>
  );
}

const Paper = variance(View)(() => ({
  root: {
    alignSelf: "center",
    width: 220,
    height: 220,
    padding: 12,
    borderRadius: 8,
    backgroundColor: "#fff",
  },
}));
