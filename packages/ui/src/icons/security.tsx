/*
 * Icons for locks, keys, codes and biometric sign-in. Most are Lucide drawings at the default size
 * of `icon`. The filled lock and the face are drawn by hand and state their own natural size. One
 * lock borrows the view box made for discs, only to get empty space around it.
 */
import FingerprintPattern from "lucide-react-native/icons/fingerprint-pattern";
import Key from "lucide-react-native/icons/key";
import KeyRound from "lucide-react-native/icons/key-round";
import Lock from "lucide-react-native/icons/lock";
import LockKeyhole from "lucide-react-native/icons/lock-keyhole";
import MessageCircle from "lucide-react-native/icons/message-circle";
import MonitorSmartphone from "lucide-react-native/icons/monitor-smartphone";
import RectangleEllipsis from "lucide-react-native/icons/rectangle-ellipsis";
import ShieldCheck from "lucide-react-native/icons/shield-check";
import SquareAsterisk from "lucide-react-native/icons/square-asterisk";
import { Path, Svg } from "react-native-svg";
import { DISC_VIEW_BOX } from "./createIconOnDisc";
import { icon } from "./Icon";

export const SecureSvg = icon(ShieldCheck);
/**
 * Has a keyhole, which sets it apart from `LockThinSvg`.
 */
export const AuthLockSvg = icon(LockKeyhole);
/**
 * `Lock2faSvg` uses this drawing too, but fits 44 units into 22 points, which halves it. Its lines
 * of 3 units therefore end up 1.5 points thick, close to the 1.8 points here.
 */
export const LockThinSvg = icon(Lock);
export const KeySvg = icon(Key);
export const KeysSvg = icon(KeyRound);
export const PinCodeSvg = icon(RectangleEllipsis);
export const FingerprintSvg = icon(FingerprintPattern);
export const CodeSvg = icon(SquareAsterisk);
export const ChatBalloonSvg = icon(MessageCircle);
export const DevicesSvg = icon(MonitorSmartphone);

/** A filled lock. By default, it is small enough for the badge of a locked currency. */
export const LockSvg = icon(
  (props) => (
    <Svg viewBox="0 0 14 18" fill="none" {...props}>
      <Path stroke="currentColor" strokeWidth={2} d="M3.5 8V5a3.5 3.5 0 0 1 7 0v3" />
      <Path
        fill="currentColor"
        fillRule="evenodd"
        d="M2 7.5h10a2 2 0 0 1 2 2V16a2 2 0 0 1-2 2H2a2 2 0 0 1-2-2V9.5a2 2 0 0 1 2-2ZM7 11a1.5 1.5 0 0 0-.75 2.8V15h1.5v-1.2A1.5 1.5 0 0 0 7 11Z"
      />
    </Svg>
  ),
  7,
  9,
);

/** Has space around it, because it is shown on the handle of a switch. */
export const Lock2faSvg = icon((props) => <Lock viewBox={DISC_VIEW_BOX} strokeWidth={3} {...props} />);

/**
 * The first path draws the four corners of the frame, the second the eyes, nose and mouth. Both
 * use a grid of 26 by 26 without a view box, so the size of 26 has to stay in step with them: at
 * the default of 22, the right and bottom corners would be cut off.
 */
export const FaceIdSvg = icon(
  (props) => (
    <Svg fill="none" {...props}>
      <Path
        fill="currentColor"
        d="M0 7V4a4 4 0 0 1 4-4h3v2H4a2 2 0 0 0-2 2v3H0ZM19 0h3a4 4 0 0 1 4 4v3h-2V4a2 2 0 0 0-2-2h-3V0ZM26 19v3a4 4 0 0 1-4 4h-3v-2h3a2 2 0 0 0 2-2v-3h2ZM7 26H4a4 4 0 0 1-4-4v-3h2v3a2 2 0 0 0 2 2h3v2Z"
      />
      <Path
        fill="currentColor"
        d="M7 8.5h2V12H7V8.5ZM17 8.5h2V12h-2V8.5ZM12.5 8.5h2V14a2 2 0 0 1-2 2h-1.2v-2h1.2V8.5ZM8.8 17.2a6 6 0 0 0 8.4 0l1.4 1.4a8 8 0 0 1-11.2 0l1.4-1.4Z"
      />
    </Svg>
  ),
  26,
);
