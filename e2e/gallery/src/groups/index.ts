import { Bars } from "./Bars";
import { Buttons } from "./Buttons";
import { Currencies } from "./Currencies";
import { Icons, Images } from "./IconsAndImages";
import { Inputs } from "./Inputs";
import { Logos } from "./Logos";
import { LongCurrencyList, LongTextList } from "./LongLists";
import { Menus } from "./Menus";
import { Pages } from "./Pages";
import { Pickers } from "./Pickers";
import { Progress } from "./Progress";
import { Rows } from "./Rows";
import { Sheets } from "./Sheets";
import { Splash } from "./Splash";
import { Stack } from "./Stack";
import { Toasts } from "./Toasts";

/** The gallery's groups, by their names in the URL. */
export const groups = {
  icons: Icons,
  images: Images,
  buttons: Buttons,
  inputs: Inputs,
  logos: Logos,
  progress: Progress,
  rows: Rows,
  bars: Bars,
  currencies: Currencies,
  pickers: Pickers,
  menus: Menus,
  pages: Pages,
  sheets: Sheets,
  splash: Splash,
  toasts: Toasts,
  stack: Stack,
  longCurrencyList: LongCurrencyList,
  longTextList: LongTextList,
};
