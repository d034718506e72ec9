import { useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { computeRemainingLimitPercent, mapLimitValueToColor } from "./remainingLimit";

interface Props {
  /** The amount of the limit. */
  total: string;
  /** How much of the limit has been used. */
  value: string;
}

/** A bar that shows how much of a limit is left. */
export const WalletLimitProgressBar = observer(function WalletLimitProgressBar({ total, value }: Props) {
  const theme = useTheme();
  const percent = computeRemainingLimitPercent(Number(total), Number(value));
  return (
    <Track>
      <View
        style={{
          height: "100%",
          width: `${Math.min(Math.max(percent, 0), 100)}%`,
          backgroundColor: mapLimitValueToColor(theme, percent),
        }}
      />
    </Track>
  );
});

const Track = variance(View)(({ palette }) => ({
  root: { height: 4, overflow: "hidden", borderRadius: 4, backgroundColor: palette.uiSecondary },
}));
