/*
 * Builds the icons for actions such as copying, searching, editing and deleting. Most of them pass
 * a Lucide drawing to `icon`, which supplies the size, the theme's text colour and the hiding of
 * unlabelled icons from screen readers. The shapes drawn by hand use `currentColor`, so they
 * follow the same `color` property as the Lucide ones.
 */
import Bell from "lucide-react-native/icons/bell";
import Copy from "lucide-react-native/icons/copy";
import Dices from "lucide-react-native/icons/dices";
import Ellipsis from "lucide-react-native/icons/ellipsis";
import ExternalLink from "lucide-react-native/icons/external-link";
import FolderOpen from "lucide-react-native/icons/folder-open";
import Link from "lucide-react-native/icons/link";
import LinkHorizontal from "lucide-react-native/icons/link-horizontal";
import Maximize from "lucide-react-native/icons/maximize-2";
import Minus from "lucide-react-native/icons/minus";
import Pencil from "lucide-react-native/icons/pencil";
import Plus from "lucide-react-native/icons/plus";
import RefreshCw from "lucide-react-native/icons/refresh-cw";
import RotateCcw from "lucide-react-native/icons/rotate-ccw";
import Search from "lucide-react-native/icons/search";
import Share from "lucide-react-native/icons/share-2";
import SlidersHorizontal from "lucide-react-native/icons/sliders-horizontal";
import Trash from "lucide-react-native/icons/trash";
import Undo from "lucide-react-native/icons/undo-2";
import X from "lucide-react-native/icons/x";
import { Path, Svg } from "react-native-svg";
import { createIconOnDisc } from "./createIconOnDisc";
import { icon } from "./Icon";

/** The bars keep their length in a larger icon, because the drawing has no view box. */
export const BurgerSvg = icon((props) => (
  <Svg fill="none" stroke="currentColor" strokeWidth={2} strokeLinecap="round" {...props}>
    <Path d="M2 4h18M2 11h18M2 18h18" />
  </Svg>
));

/**
 * Without a size, `icon` uses 22 by 22. Lucide draws on a grid of 24 by 24 with lines of 2 units,
 * so they come out 2 * 22 / 24, about 1.8 points thick.
 */
export const BellSvg = icon(Bell);
export const SearchSvg = icon(Search);
export const FilterSvg = icon(SlidersHorizontal);
export const CrossSvg = icon(X);
export const CopySvg = icon(Copy);
export const ShareSvg = icon(Share);
export const EditSvg = icon(Pencil);
export const PlusSvg = icon(Plus);
export const MinusSVG = icon(Minus);
export const ReloadSvg = icon(RefreshCw);
export const RestoreSvg = icon(RotateCcw);
export const RollbackSvg = icon(Undo);
export const RandomSVG = icon(Dices);
export const DotsHorizontalSvg = icon(Ellipsis);
export const TrashSvg = icon(Trash);
export const TrashLgSvg = icon(Trash, 26);
/**
 * The view box is 44 units wide and the bin takes 24 of them, so at a size of 24 the bin is about
 * 13 points wide and the rest shows the disc. The bin stays white whatever `color` the caller
 * passes.
 */
export const CircledTrashSvg = createIconOnDisc(Trash, "#F74249", 24);
export const LinkSvg = icon(Link);
export const SecondLinkSvg = icon(LinkHorizontal);
export const OpenLinkSVG = icon(ExternalLink);
export const OpenSvg = icon(FolderOpen);
export const ExpandSVG = icon(Maximize);

/**
 * There is no view box, so one unit is one point and the natural size has to match the path, which
 * spans 24 by 17. The even-odd rule cuts the inner outline out of the key, and fills the cross
 * again because it lies inside that hole.
 */
export const BackspaceSymbolSvg = icon(
  (props) => (
    <Svg fill="none" {...props}>
      <Path
        fill="currentColor"
        fillRule="evenodd"
        d="M8 0h13a3 3 0 0 1 3 3v11a3 3 0 0 1-3 3H8a3 3 0 0 1-2.3-1.08L.47 9.78a2 2 0 0 1 0-2.56L5.7 1.08A3 3 0 0 1 8 0Zm0 2a1 1 0 0 0-.77.36L2 8.5l5.23 6.14A1 1 0 0 0 8 15h13a1 1 0 0 0 1-1V3a1 1 0 0 0-1-1H8Zm6.5 5.09 2.3-2.3 1.41 1.41-2.3 2.3 2.3 2.3-1.41 1.41-2.3-2.3-2.3 2.3-1.41-1.41 2.3-2.3-2.3-2.3 1.41-1.41 2.3 2.3Z"
      />
    </Svg>
  ),
  24,
  17,
);
