/*
 * Builds the logo in two layouts, the mark alone and the mark followed by the rest of the name,
 * each in two inks. `Mark` draws the two bands, and both layouts place it inside their own `Svg`.
 * Because the right band finds its gradient by id, each layout is wrapped in
 * `withUniqueGradientIds`.
 */
import { darkPalette, lightPalette, withUniqueGradientIds } from "common/views";
import { Circle, Defs, G, LinearGradient, Path, Stop, Svg, type SvgProps } from "react-native-svg";
import { icon } from "../icons/Icon";
import { PRODUCT_LOGO_SHAPE } from "./productLogoShape";

/**
 * Only the left band takes the ink. The right one has the same orange gradient in every version,
 * running from corner to corner of the band.
 */
function Mark({ ink }: { ink: string }) {
  return (
    <>
      <Defs>
        <LinearGradient id="band" x1="0%" y1="0%" x2="100%" y2="100%">
          <Stop offset={0} stopColor="#F9A63C" />
          <Stop offset={1} stopColor={lightPalette.orangeGradientEnd} />
        </LinearGradient>
      </Defs>
      <Path d={PRODUCT_LOGO_SHAPE.leftBand} fill={ink} />
      <Path d={PRODUCT_LOGO_SHAPE.rightBand} fill="url(#band)" />
    </>
  );
}

/**
 * The props are spread last, so what `icon` passes on can replace the defaults.
 */
const logo = (ink: string) =>
  icon(
    withUniqueGradientIds((props: SvgProps) => (
      <Svg viewBox={`0 0 ${PRODUCT_LOGO_SHAPE.size} ${PRODUCT_LOGO_SHAPE.size}`} fill="none" {...props}>
        <Mark ink={ink} />
      </Svg>
    )),
    PRODUCT_LOGO_SHAPE.size,
  );

/** Draws the product's name, with the logo as its first letter. */
const logoWithName = (ink: string) =>
  icon(
    withUniqueGradientIds((props: SvgProps) => (
      <Svg viewBox="0 0 105 30" fill="none" {...props}>
        <G transform="translate(-2.5 -3.8) scale(0.42)">
          <Mark ink={ink} />
        </G>
        <G stroke={ink} strokeWidth={4.2} strokeLinecap="round" strokeLinejoin="round">
          <Circle cx={37} cy={19} r={7.4} />
          <Path d="m49.5 11.8 6.2 14.6 6.2-14.6M69 26.4V11.8M69 18.5c0-4 2.8-6.7 6.8-6.7M82.5 11.8v14.6M90 26.4V11.8M90 18.4c0-4 2.7-6.7 6.3-6.7s6.3 2.7 6.3 6.7v8" />
        </G>
        <Circle cx={82.5} cy={4.3} r={2.6} fill={lightPalette.primary} />
      </Svg>
    )),
    112,
    32,
  );

// The names describe how the logos look, so the dark ones are for light pages.
export const TovrinWalletLogoSvg = logo(lightPalette.background);
export const TovrinWalletLogoDarkSvg = logo(darkPalette.background);
/**
 * In this layout the mark is scaled by 0.42 and shifted by -2.5 and -3.8, which removes its empty
 * margins of 6 and 9 units (6 × 0.42 ≈ 2.5). The view box of 105 by 30 and the size of 112 by 32
 * have the same ratio, 3.5.
 */
export const TovrinWalletLogoWebSvg = logoWithName(lightPalette.background);
export const TovrinWalletLogoWebDarkSvg = logoWithName(darkPalette.background);
