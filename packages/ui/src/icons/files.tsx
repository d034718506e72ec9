/*
 * Icons for files, uploads, downloads and the camera. Most are Lucide drawings wrapped by `icon`,
 * and two are drawn here with the shared line style in `LINE`. The shutter button differs from the
 * rest: `colored` gives it a fixed colour instead of the theme's.
 */
import { colored } from "common/views";
import ArrowDownToLine from "lucide-react-native/icons/arrow-down-to-line";
import Camera from "lucide-react-native/icons/camera";
import FileClock from "lucide-react-native/icons/file-clock";
import FileText from "lucide-react-native/icons/file-text";
import FileUp from "lucide-react-native/icons/file-up";
import FileX from "lucide-react-native/icons/file-x";
import Folder from "lucide-react-native/icons/folder";
import ReceiptText from "lucide-react-native/icons/receipt-text";
import Upload from "lucide-react-native/icons/upload";
import { Circle, Path, Svg, type SvgProps } from "react-native-svg";
import { icon } from "./Icon";

/**
 * The same kind of line as Lucide's, so that drawings made here fit beside the wrapped ones. It is
 * spread before `props`, which lets a caller change the stroke or its width.
 */
const LINE: SvgProps = {
  fill: "none",
  stroke: "currentColor",
  strokeWidth: 2,
  strokeLinecap: "round",
  strokeLinejoin: "round",
};

/**
 * Drawn on a grid of 22 by 22 without a view box. A larger size adds empty space instead of
 * enlarging the arrow.
 */
export const DownloadSvg = icon((props) => (
  <Svg {...LINE} {...props}>
    <Path d="M11 2v11M6.5 8.5 11 13l4.5-4.5M2 14v4a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2v-4" />
  </Svg>
));

export const FileDownloadSvg = icon(
  (props) => (
    <Svg {...LINE} {...props}>
      <Path d="M13 1H6a2 2 0 0 0-2 2v16a2 2 0 0 0 2 2h11a2 2 0 0 0 2-2V7l-6-6ZM13 1v6h6M11.5 10.5v6M8.7 13.9l2.8 2.8 2.8-2.8" />
    </Svg>
  ),
  23,
  22,
);

export const DownloadArrowDownSvg = icon(ArrowDownToLine);
export const UploadSvg = icon(Upload);
export const FileUploadSvg = icon(FileUp);
export const FileErrorSvg = icon(FileX);
export const FileTimeSvg = icon(FileClock);
export const FileDocumentSvg = icon(FileText);
/**
 * The same drawing as `FileDocumentSvg`, so the two look alike wherever they meet.
 */
export const PaperSheetSVG = icon(FileText);
export const ReceiptFragmentSvg = icon(ReceiptText);
export const FolderSvg = icon(Folder);
export const CameraSvg = icon(Camera);

/** The shutter button. It is white in both themes, because the camera screen always darkens the picture behind it. */
export const TakePhotoSVG = colored(
  icon(
    (props) => (
      <Svg viewBox="0 0 70 70" fill="none" {...props}>
        <Circle cx={35} cy={35} r={33} stroke="currentColor" strokeWidth={4} />
        <Circle cx={35} cy={35} r={26} fill="currentColor" />
      </Svg>
    ),
    70,
  ),
  "#ffffff",
);
