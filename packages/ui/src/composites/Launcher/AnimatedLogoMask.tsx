/*
 * Covers an area with orange except for a hole in the shape of the logo, through which the views
 * behind it show. In the mask, white keeps the orange and black cuts it out. The remaining props
 * go to the outer `View`, so a parent can style or animate the whole.
 */
import type { ComponentPropsWithRef } from "react";
import { View } from "react-native";
import { G, Mask, Path, Rect, Svg } from "react-native-svg";
import { PRODUCT_LOGO_SHAPE } from "../../images/productLogoShape";

const LOGO_SIZE = 100;

interface Props extends ComponentPropsWithRef<typeof View> {
  width: number;
  height: number;
}

/** An orange rectangle with a hole in the shape of the product's logo. */
export function AnimatedLogoMask({ width, height, ...others }: Props) {
  // Centres the logo: in an area of 400 by 800 its corner is at 150, 350. The scale stands after
  // this in the `transform`, so the shift itself isn't scaled.
  const corner = `translate(${(width - LOGO_SIZE) / 2} ${(height - LOGO_SIZE) / 2})`;
  return (
    <View {...others}>
      <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`}>
        <Mask id="splash-screen-mask" x={0} y={0} width={width} height={height} maskUnits="userSpaceOnUse">
          <Rect width={width} height={height} fill="#fff" />
          <G fill="#000" transform={`${corner} scale(${LOGO_SIZE / PRODUCT_LOGO_SHAPE.size})`}>
            <Path d={PRODUCT_LOGO_SHAPE.leftBand} />
            <Path d={PRODUCT_LOGO_SHAPE.rightBand} />
          </G>
        </Mask>
        <Rect width={width} height={height} fill="#F7931A" mask="url(#splash-screen-mask)" />
      </Svg>
    </View>
  );
}
