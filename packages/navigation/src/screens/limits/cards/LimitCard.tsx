import { ScrollView, variance } from "common/views";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Text, View } from "react-native";
import { CurrencyCircleLogo } from "ui";
import { CardHeader, ListCardContainer } from "ui/cards";

interface Props {
  title: string;
  onBack?: () => void;
  /** Shown at the end of the header. */
  currency?: { code: string; name: string };
  /** The content below the header. It scrolls if it is too tall. */
  children: ReactNode;
}

/** The content of the right card on the limits page of the wide layout. */
export const LimitCard = observer(function LimitCard({ title, onBack, currency, children }: Props) {
  return (
    <>
      <CardHeader title={title} onBack={onBack}>
        {currency && (
          <Currency>
            <CurrencyCircleLogo code={currency.code} size={20} />
            <CurrencyName numberOfLines={1}>{currency.name}</CurrencyName>
          </Currency>
        )}
      </CardHeader>
      <Body>{children}</Body>
    </>
  );
});

export const CardFrame = variance(ListCardContainer)(() => ({
  root: { maxHeight: 528, overflow: "hidden" },
}));

const Currency = variance(View)(() => ({
  root: {
    flexShrink: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    marginLeft: "auto",
    paddingLeft: 10,
  },
}));

const CurrencyName = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), flexShrink: 1, fontSize: 14, color: palette.textPrimary },
}));

const Body = variance(ScrollView)(
  () => ({ root: { flex: 1 } }),
  () => ({
    contentContainerStyle: { flexGrow: 1, padding: 20 },
    nestedScrollEnabled: true,
    keyboardShouldPersistTaps: "handled",
  }),
);
