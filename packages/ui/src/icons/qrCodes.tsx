/*
 * QR code icons. Three of them are drawn here around the same `FINDERS` path and differ in what
 * fills the lower right corner: modules, a cross or a clock.
 */
import QrCode from "lucide-react-native/icons/qr-code";
import ScanQrCode from "lucide-react-native/icons/scan-qr-code";
import { Circle, Path, Svg } from "react-native-svg";
import { icon } from "./Icon";

/**
 * Three square frames on a grid from 4 to 18. The inner squares run in the opposite direction to
 * the outer ones, which makes them holes under the default fill rule. Reversing one would fill it.
 */
const FINDERS =
  "M4 4h6v6H4V4Zm1.5 1.5v3h3v-3h-3ZM12 4h6v6h-6V4Zm1.5 1.5v3h3v-3h-3ZM4 12h6v6H4v-6Zm1.5 1.5v3h3v-3h-3Z";

export const QrSvg = icon((props) => (
  <Svg fill="none" {...props}>
    <Path
      fill="currentColor"
      d="M0 6V3a3 3 0 0 1 3-3h3v2H3a1 1 0 0 0-1 1v3H0ZM16 0h3a3 3 0 0 1 3 3v3h-2V3a1 1 0 0 0-1-1h-3V0ZM22 16v3a3 3 0 0 1-3 3h-3v-2h3a1 1 0 0 0 1-1v-3h2ZM6 22H3a3 3 0 0 1-3-3v-3h2v3a1 1 0 0 0 1 1h3v2Z"
    />
    <Path fill="currentColor" d={FINDERS} />
    <Path
      fill="currentColor"
      d="M12 12h2v2h-2v-2ZM16 12h2v2h-2v-2ZM14 14h2v2h-2v-2ZM12 16h2v2h-2v-2ZM16 16h2v2h-2v-2Z"
    />
  </Svg>
));

export const QrCodeSvg = icon(QrCode);
export const QrPlaceholderSvg = icon(ScanQrCode);

/**
 * The view box crops the empty margin around the grid, so at 22 points one unit becomes 22 / 16,
 * about 1.4 points.
 */
export const QrCodeCrossedSvg = icon((props) => (
  <Svg viewBox="3 3 16 16" fill="none" {...props}>
    <Path fill="currentColor" d={FINDERS} />
    <Path
      stroke="currentColor"
      strokeWidth={1.5}
      strokeLinecap="round"
      d="m12.8 12.8 4.4 4.4M17.2 12.8l-4.4 4.4"
    />
  </Svg>
));

export const QrHistorySvg = icon((props) => (
  <Svg viewBox="3 3 16 16" fill="none" {...props}>
    <Path fill="currentColor" d={FINDERS} />
    <Circle cx={15} cy={15} r={3} stroke="currentColor" strokeWidth={1.5} />
    <Path stroke="currentColor" strokeLinecap="round" strokeLinejoin="round" d="M15 13.7V15l.9.7" />
  </Svg>
));
