/*
 * Icons for the profile, settings, themes, earnings and support. Most are Lucide drawings at the
 * default size of `icon`, so their look depends only on the import they are given. The filled star
 * reuses the outlined one, while the rounded star and the support bubble are drawn by hand in
 * `currentColor`.
 */
import ChartColumn from "lucide-react-native/icons/chart-column";
import ChartColumnIncreasing from "lucide-react-native/icons/chart-column-increasing";
import CircleUserRound from "lucide-react-native/icons/circle-user-round";
import Cog from "lucide-react-native/icons/cog";
import ContactRound from "lucide-react-native/icons/contact-round";
import Contrast from "lucide-react-native/icons/contrast";
import Gauge from "lucide-react-native/icons/gauge";
import Globe from "lucide-react-native/icons/globe";
import HandCoins from "lucide-react-native/icons/hand-coins";
import Hash from "lucide-react-native/icons/hash";
import IdCard from "lucide-react-native/icons/id-card";
import Lightbulb from "lucide-react-native/icons/lightbulb";
import LogOut from "lucide-react-native/icons/log-out";
import Mail from "lucide-react-native/icons/mail";
import Moon from "lucide-react-native/icons/moon";
import Settings from "lucide-react-native/icons/settings";
import Star from "lucide-react-native/icons/star";
import Sun from "lucide-react-native/icons/sun";
import User from "lucide-react-native/icons/user";
import Users from "lucide-react-native/icons/users";
import Zap from "lucide-react-native/icons/zap";
import { Path, Svg } from "react-native-svg";
import { icon } from "./Icon";

export const UserSvg = icon(User);
export const AvatarSvg = icon(CircleUserRound);
export const ProfileSvg = icon(ContactRound);
/**
 * A hash sign, as put before a number. The card with a person's details is `IdentitySvg`.
 */
export const IdSvg = icon(Hash);
export const IdentitySvg = icon(IdCard);
export const MailSVG = icon(Mail);
export const GlobeSvg = icon(Globe);
export const LimitsSvg = icon(Gauge);
export const SignOutSvg = icon(LogOut);
/**
 * The same drawing as `GearOutlinedSvg`. `GearCheckedSvg` uses a different one, so a button that
 * swaps them changes its shape and not just its colour.
 */
export const GearSvg = icon(Settings);
export const GearOutlinedSvg = icon(Settings);
export const GearCheckedSvg = icon(Cog);
export const LampSvg = icon(Lightbulb);

export const CircleHalfSvg = icon(Contrast);
export const SunSvg = icon(Sun);
export const LunaSvg = icon(Moon);
export const LightningSvg = icon(Zap);

export const AffiliateUserSVG = icon(Users);
export const EarningsSVG = icon(HandCoins);
export const EarningMonthSvg = icon(ChartColumnIncreasing);
export const StatisticsSVG = icon(ChartColumn);

export const StarOutlinedSvg = icon(Star);
/**
 * `icon` has already replaced a missing `color` with the theme's text colour, so outline and
 * inside match. `fill` comes after the spread and therefore wins over a `fill` from the caller.
 */
export const StarSvg = icon((props) => <Star {...props} fill={props.color} />);
/**
 * Has a view box, so it scales to any size. By default, its 24 units shrink to 20 points.
 */
export const SmoothStarSvg = icon(
  (props) => (
    <Svg viewBox="0 0 24 24" fill="none" {...props}>
      <Path
        fill="currentColor"
        d="M13.3 1.1c.9 5.2 4.4 8.7 9.6 9.6 1.5.2 1.5 2.4 0 2.6-5.2.9-8.7 4.4-9.6 9.6-.2 1.5-2.4 1.5-2.6 0-.9-5.2-4.4-8.7-9.6-9.6-1.5-.2-1.5-2.4 0-2.6 5.2-.9 8.7-4.4 9.6-9.6.2-1.5 2.4-1.5 2.6 0Z"
      />
    </Svg>
  ),
  20,
);

/**
 * The bubble is a line and the question mark a filled shape, so they need separate paths. Without
 * a view box the drawing must fit 22 by 22: the tip of the bubble is at 21, and half of the line's
 * width brings it to exactly 22.
 */
export const SupportSvg = icon((props) => (
  <Svg fill="none" {...props}>
    <Path
      stroke="currentColor"
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
      d="M4 2h14a2 2 0 0 1 2 2v11a2 2 0 0 1-2 2h-7l-5 4v-4H4a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2Z"
    />
    <Path
      fill="currentColor"
      d="M8.3 7.5C8.4 5.9 9.5 5 11.1 5c1.6 0 2.7.9 2.7 2.3 0 1-.5 1.6-1.3 2.1-.6.4-.8.7-.8 1.3v.1h-1.6v-.4c0-.9.4-1.5 1.2-2 .6-.4.8-.6.8-1.1 0-.6-.4-.9-1-.9-.7 0-1.1.4-1.2 1.1H8.3ZM10.9 14a1 1 0 1 1 0-2 1 1 0 0 1 0 2Z"
    />
  </Svg>
));
