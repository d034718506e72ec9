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

/** Contains several `CurrencyListItem`s. They are rows on the phone, and cards side by side in the wide layout. */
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
  /**
   * The item's `data-` attributes in a browser. They are only set in the wide layout, and not while the item is
   * disabled.
   */
  dataSet?: Record<string, string>;
}

/**
 * A button for something that the user can do with a wallet, such as sending money. It's a row on the phone, and a card
 * in the wide layout.
 */
export const CurrencyListItem = observer(function CurrencyListItem({
  single,
  style,
  dataSet,
  ...others
}: ItemProps) {
  return useIsDimensions("lg") ? (
    // React Native's types don't include `dataSet`.
    <Card {...{ dataSet: others.disabled ? { app: "currency-item-disabled" } : dataSet }}>
      <WalletActionItem {...others} style={[styles.card, style]} />
    </Card>
  ) : (
    <WalletActionItem {...others} single={single} style={style} />
  );
});

const Cards = variance(View)(() => ({ root: { flexDirection: "row", flexWrap: "wrap", gap: 15 } }));

/**
 * Each row has space for three cards. In a very wide window, all cards are in the same row, unless the user has
 * enlarged the text.
 */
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
