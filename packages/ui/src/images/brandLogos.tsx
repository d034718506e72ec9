/*
 * Provides logos as icons, either from single-colour `simple-icons` shapes or from paths drawn
 * here. The imported shapes go through `withColorAsFill` first, and most of them are then placed
 * on a coloured disc. The logos drawn here have their colours fixed in the paths, so a caller's
 * `color` does not change them.
 */
import { sized } from "common/views";
import type { ComponentType } from "react";
import { Circle, Path, Svg, type SvgProps } from "react-native-svg";
import Apple from "simple-icons/icons/apple.svg";
import AppStore from "simple-icons/icons/appstore.svg";
import Facebook from "simple-icons/icons/facebook.svg";
import Pinterest from "simple-icons/icons/pinterest.svg";
import Reddit from "simple-icons/icons/reddit.svg";
import Telegram from "simple-icons/icons/telegram.svg";
import Vk from "simple-icons/icons/vk.svg";
import WhatsApp from "simple-icons/icons/whatsapp.svg";
import X from "simple-icons/icons/x.svg";
import { createIconOnDisc, withColorAsFill } from "../icons/createIconOnDisc";
import { icon } from "../icons/Icon";

export const AppleSvg = icon(withColorAsFill(Apple), 24);

export const GoogleSvg = icon(
  (props) => (
    <Svg viewBox="0 0 48 48" fill="none" {...props}>
      <Path
        fill="#EA4335"
        d="M24 9.5c3.54 0 6.71 1.22 9.21 3.6l6.85-6.85C35.9 2.38 30.47 0 24 0 14.62 0 6.51 5.38 2.56 13.22l7.98 6.19C12.43 13.72 17.74 9.5 24 9.5Z"
      />
      <Path
        fill="#4285F4"
        d="M46.98 24.55c0-1.57-.15-3.09-.38-4.55H24v9.02h12.94c-.58 2.96-2.26 5.48-4.78 7.18l7.73 6c4.51-4.18 7.09-10.36 7.09-17.65Z"
      />
      <Path
        fill="#FBBC05"
        d="M10.53 28.59c-.48-1.45-.76-2.99-.76-4.59s.27-3.14.76-4.59l-7.98-6.19C.92 16.46 0 20.12 0 24c0 3.88.92 7.54 2.56 10.78l7.97-6.19Z"
      />
      <Path
        fill="#34A853"
        d="M24 48c6.48 0 11.93-2.13 15.89-5.81l-7.73-6c-2.15 1.45-4.92 2.3-8.16 2.3-6.26 0-11.57-4.22-13.47-9.91l-7.98 6.19C6.51 42.62 14.62 48 24 48Z"
      />
    </Svg>
  ),
  24,
);

/**
 * The 22 is a default for each side: a style with a width of 30 gives an icon of 30 by 22.
 */
export const AppleIcon = sized(AppleSvg, 22);
export const GoogleIcon = sized(GoogleSvg, 22);

/**
 * Keeps the logos on discs at the same size of 30, so that a new one needs just a shape and a
 * background.
 */
const share = (Logo: ComponentType<SvgProps>, background: string) =>
  createIconOnDisc(withColorAsFill(Logo), background, 30);

export const FacebookSvg = share(Facebook, "#0866FF");
export const PtSvg = share(Pinterest, "#BD081C");
export const RdSvg = share(Reddit, "#FF4500");
export const TgSvg = share(Telegram, "#26A5E4");
export const TwSvg = share(X, "#000000");
/**
 * The same component under a second name, so a change to `TwSvg` shows here too.
 */
export const TwitterSvg = TwSvg;
export const VkSvg = share(Vk, "#0077FF");
export const WaSvg = share(WhatsApp, "#25D366");

/**
 * Draws its own disc instead of using `share`. The radius of 15 fills the view box of 30, which
 * matches the size of the logos made by `share`.
 */
export const InSvg = icon(
  (props) => (
    <Svg viewBox="0 0 30 30" fill="none" {...props}>
      <Circle cx={15} cy={15} r={15} fill="#0A66C2" />
      <Path
        fill="#ffffff"
        d="M10 8.2a1.7 1.7 0 1 1 0 3.4 1.7 1.7 0 0 1 0-3.4ZM8.5 12.9h3V22h-3v-9.1ZM13.3 12.9h2.9v1.3c.5-.9 1.5-1.5 2.8-1.5 2.4 0 3.5 1.5 3.5 4.1V22h-3v-4.7c0-1.3-.5-2-1.5-2-1.1 0-1.7.8-1.7 2.1V22h-3v-9.1Z"
      />
    </Svg>
  ),
  30,
);

/**
 * The last argument adds space around the 24-unit logo: the box starts at -5 and is 34 wide, which
 * leaves 34 - 24 - 5 = 5 units on the far side as well.
 */
export const AppStoreSvg = createIconOnDisc(withColorAsFill(AppStore), "#0D96F6", 28, 7, "-5 -5 34 34");

/**
 * The four coloured parts meet at the point 16 14 and share their outer corners, such as 19.5 8.6.
 * Move such a point in every path that uses it, or a gap appears.
 */
export const GooglePlaySvg = icon(
  (props) => (
    <Svg viewBox="0 0 28 28" fill="none" {...props}>
      <Path fill="#00C4FF" d="M5 3.2v21.6c0 .4.1.7.3 1L16 14 5.3 2.2c-.2.3-.3.6-.3 1Z" />
      <Path fill="#00D66F" d="M5.3 2.2c.6-.7 1.5-.8 2.4-.3l11.8 6.7L16 14 5.3 2.2Z" />
      <Path fill="#FFCE00" d="m19.5 8.6 4.7 2.7c2 1.2 2 3.9 0 5.1l-4.7 3L16 14l3.5-5.4Z" />
      <Path fill="#FF3A44" d="M5.3 25.8c.6.7 1.5.8 2.4.3l11.8-6.7L16 14 5.3 25.8Z" />
    </Svg>
  ),
  28,
);
