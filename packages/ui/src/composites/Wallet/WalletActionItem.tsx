/*
 * Renders one wallet action as a pressable item. The `type` selects the text keys, the icon and
 * the test ID from `useGetWalletData`, and the component translates the keys. With a currency
 * name, the title comes from a template of the current language instead of the plain action name.
 */
import { LG_BREAKPOINT } from "common";
import { Pressable, variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { type StyleProp, Text, View, type ViewStyle } from "react-native";
import { IconRing } from "../../controls";
import { capitalizeFirstLetter } from "../../helpers";
import { useGetWalletData } from "./useGetWalletData";
import type { WalletActionKind } from "./WalletActionKind";

interface Props {
  type: WalletActionKind;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  currencyName?: string;
  /** Keeps the icon beside the texts, even in the wide layout. */
  smallCard?: boolean;
  /** Hides the line below the item. Set this for the only item of a list. */
  single?: boolean;
}

export const WalletActionItem = observer(function WalletActionItem({
  type,
  onPress,
  style,
  disabled = false,
  currencyName,
  smallCard = false,
  single = false,
}: Props) {
  const { localization } = useRoot();
  const strings = useStrings();
  const { name, description, icon, testID } = useGetWalletData()[type];
  // The template decides where the action stands, so insert it in lower case and capitalize only
  // the finished title. In English, "buy" and "Bitcoin" end up as "Buy Bitcoin", in German as
  // "Bitcoin kaufen".
  const title = currencyName
    ? localization.executeTemplate("currencyScreen.walletAction.withCurrency", {
        action: strings[name].toLowerCase(),
        currency: currencyName,
      })
    : strings[name];
  return (
    <Surface testID={testID} single={single} disabled={disabled} style={style} onPress={onPress}>
      <Content smallCard={smallCard}>
        <IconRing>{icon}</IconRing>
        <Texts>
          <Title>{capitalizeFirstLetter(title)}</Title>
          <Description>{strings[description]}</Description>
        </Texts>
      </Content>
    </Surface>
  );
});

/**
 * On phones, a line below the item separates it from the next one. In the wide layout, the item is
 * a box with a border on all sides and rounded corners.
 */
const Surface = variance(Pressable)(({ palette, mediaQuery }) => ({
  root: {
    flexDirection: "row",
    padding: 15,
    borderColor: palette.uiSecondary,
    borderBottomWidth: 1,
    ...mediaQuery<ViewStyle>({
      [LG_BREAKPOINT]: { borderWidth: 1, paddingVertical: 10, paddingHorizontal: 15, borderRadius: 8 },
    }),
  },
  single: { borderBottomWidth: 0 },
  disabled: { opacity: 0.3 },
}));

/**
 * The wide layout stacks the icon above the texts. `smallCard` repeats the row values of the phone
 * layout to undo that.
 */
const Content = variance(View)(({ mediaQuery }) => ({
  root: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 15,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { flexDirection: "column", alignItems: "flex-start" } }),
  },
  smallCard: { flexDirection: "row", alignItems: "center" },
}));

/**
 * Without `flexShrink`, a long description would keep its full width beside the icon instead of
 * wrapping.
 */
const Texts = variance(View)(() => ({ root: { flexShrink: 1, gap: 5 } }));

const Title = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("bold"), fontSize: 14, color: palette.textMain },
}));

const Description = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), fontSize: 13, color: palette.textAdditional2 },
}));
