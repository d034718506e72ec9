/*
 * Draws a card with a gradient, a picture on one side and a title, a description and a button on
 * the other. The caller decides what a purchase does, since the button's press is simply passed
 * on. The styled parts below the component hold the layout, and their colours and fonts come from
 * the theme.
 */
import { useTheme, variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { Button, ButtonVariant, CardBackground, createCardStyle, Heading } from "ui";
import CashAndBitcoinSvg from "ui/assets/cash-and-bitcoin.svg";
import { CardSvg } from "ui/icons";

/** A large banner that offers to buy cryptocurrencies. */
export const BannerCardButton = observer(function BannerCardButton({
  onBuyCryptoPress,
}: {
  /**
   * Called by the button alone. The card around it has no press handler of its own here.
   */
  onBuyCryptoPress: () => void;
}) {
  const strings = useStrings();
  const { palette } = useTheme();
  // Needed only for the hover colour, which differs between dark and light mode.
  const { isDark } = useRoot().appearance;
  return (
    <Surface testID="Banner_Buy_Crypto">
      <CardBackground
        colors={[palette.orangeGradientBtn, palette.background]}
        hoverColor={isDark ? palette.additional4 : palette.additional2}
      >
        {() => (
          <Content>
            <Picture>
              <CashAndBitcoinSvg width="100%" height="100%" />
            </Picture>
            <Texts>
              <Title>{strings["noCrypto.web.bannerBuy.Title"]}</Title>
              <Description>{strings["noCrypto.web.bannerBuy.Description"]}</Description>
              <BuyButton
                testID="banner_btn_buy"
                title={strings["noCrypto.web.bannerBuy.Button"]}
                variant={ButtonVariant.Primary}
                Icon={CardSvg}
                onPress={onBuyCryptoPress}
              />
            </Texts>
          </Content>
        )}
      </CardBackground>
    </Surface>
  );
});

/**
 * The card style is spread first, so that the growth and the minimum height win over equal keys in
 * it.
 */
const Surface = variance(View)((theme) => ({
  root: { ...createCardStyle(theme), flexGrow: 1, minHeight: 260 },
}));

const Content = variance(View)(() => ({
  root: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 20,
    padding: 20,
  },
}));

// The picture shrinks in narrow windows.
const Picture = variance(View)(() => ({
  root: { flexShrink: 1, width: 330, maxHeight: "100%", aspectRatio: 330 / 288 },
}));

/**
 * The picture gets what this 60% and the gap of 20 leave over. It reaches its full width of 330
 * once the row is 875 wide inside its padding, because 40% of that is 350.
 */
const Texts = variance(View)(() => ({ root: { width: "60%" } }));

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 32, color: palette.textMain },
}));

const Description = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("500"),
    marginTop: 10,
    marginBottom: 24,
    fontSize: 16,
    color: palette.textAdditional2,
  },
}));

const BuyButton = variance(Button)(() => ({ root: { width: 240 } }));
