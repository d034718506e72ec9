/*
 * Grey blocks stand in for the texts, the bar and the two buttons of a limit while it loads.
 */
import { variance } from "common/views";
import { View } from "react-native";
import { BaseSkeleton } from "ui";

/** A placeholder for one limit. */
export function CurrencyLimitSkeleton() {
  return (
    <Frame>
      <BaseSkeleton width={64} height={16} />
      <BaseSkeleton width={225} height={16} />
      <BaseSkeleton height={4} />
      <Buttons>
        <BaseSkeleton height={50} style={{ flex: 1 }} />
        <BaseSkeleton height={50} style={{ flex: 1 }} />
      </Buttons>
    </Frame>
  );
}

const Frame = variance(View)(({ palette }) => ({
  root: {
    gap: 15,
    alignItems: "center",
    padding: 15,
    borderWidth: 1,
    borderColor: palette.uiSecondary,
    borderRadius: 10,
  },
}));

/**
 * The frame centres its children, which would shrink this row to its content. The full width gives
 * the two `flex: 1` blocks a space to share equally.
 */
const Buttons = variance(View)(() => ({ root: { width: "100%", flexDirection: "row", gap: 20 } }));
