import { XL_BREAKPOINT } from "common";
import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import type { ComponentProps, ReactNode } from "react";
import { PixelRatio, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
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

interface ItemProps extends ComponentProps<typeof WalletActionItem> {
  /** Attributes "data-..." of the card in the browser. */
  dataSet?: Record<string, string>;
}

/** One of them. */
export const CurrencyListItem = observer(function CurrencyListItem({
  single,
  style,
  dataSet,
  ...others
}: ItemProps) {
  return useIsDimensions("lg") ? (
    // React Native's types don't know the attributes.
    <Card {...{ dataSet: others.disabled ? { app: "currency-item-disabled" } : dataSet }}>
      <WalletActionItem {...others} style={[styles.card, style]} />
    </Card>
  ) : (
    <WalletActionItem {...others} single={single} style={style} />
  );
});

const Cards = variance(View)(() => ({ root: { flexDirection: "row", flexWrap: "wrap", gap: 15 } }));

/** Three in a row, or all of them where the window is wide enough for their texts, which the reader may have enlarged. */
const Card = variance(View)(({ mediaQuery }) => ({
  root: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: "30%",
    ...(PixelRatio.getFontScale() <= 1 && mediaQuery<ViewStyle>({ [XL_BREAKPOINT]: { flexBasis: 0 } })),
  },
}));

const Rows = variance(WalletActionList)(({ palette }) => ({
  root: { borderTopWidth: 1, borderTopColor: palette.uiSecondary },
}));

const styles = StyleSheet.create({ card: { flexGrow: 1 } });
