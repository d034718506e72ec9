/*
 * Switches a list of wallet actions between two layouts. The container and its items check the
 * same "lg" breakpoint separately, so a change to one must be made in the other too.
 */
import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import type { ComponentProps, ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useIsDimensions, WalletActionItem, WalletActionList } from "ui";

interface ContainerProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** What can be done with a wallet: rows on the phone, cards side by side in the wide layout. */
export const CurrencyListContainer = observer(function CurrencyListContainer({
  children,
  style,
}: ContainerProps) {
  return useIsDimensions("lg") ? (
    <Cards style={style}>{children}</Cards>
  ) : (
    <Rows style={style}>{children}</Rows>
  );
});

/** One of them. */
export const CurrencyListItem = observer(function CurrencyListItem({
  single,
  ...others
}: ComponentProps<typeof WalletActionItem>) {
  // `single` is taken out of the props and only passed on in the row layout.
  return useIsDimensions("lg") ? (
    <Card>
      <WalletActionItem {...others} />
    </Card>
  ) : (
    <WalletActionItem {...others} single={single} />
  );
});

const Cards = variance(View)(() => ({ root: { flexDirection: "row", gap: 15 } }));

/**
 * Equal shares of the width: three cards in 630 get (630 - 2 × 15) / 3 = 200 each.
 */
const Card = variance(View)(() => ({ root: { flex: 1 } }));

/**
 * Adds a line above the first row.
 */
const Rows = variance(WalletActionList)(({ palette }) => ({
  root: { borderTopWidth: 1, borderTopColor: palette.uiSecondary },
}));
