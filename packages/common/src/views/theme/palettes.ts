/** Colours as [light, dark], or a single colour for both themes. */
const COLOURS = {
  background: ["#ffffff", "#1e1f21"],
  foreground: ["#000000", "#ffffff"],
  primary: "#F7931A",
  secondary: "#4285F4",
  info: "#4285F4",
  error: "#F74249",
  success: "#37CC33",
  attention: "#F7C21A",
  blackout: "#000000",
  whitey: "#ffffff",
  textMain: ["#000000", "#ffffff"],
  textPrimary: ["#171717", "#ededed"],
  textSecondary: ["#212121", "#e3e3e3"],
  textAdditional1: ["#494949", "#ABB0BB"],
  textAdditional2: ["#757575", "#707279"],
  textAdditional3: ["#B3B3B3", "#52555B"],
  uiSystem: ["#404040", "#ffffff"],
  uiMain: ["#757575", "#707279"],
  uiAdditional1: ["#B3B3B3", "#434752"],
  uiSecondary: ["#D6D6D6", "#3B3E47"],
  uiPrimary: ["#F7F7F7", "#2A2C32"],
  uiAdditional2: ["#FFFFFF", "#222325"],
  mainGradientStart: ["#ffffff", "#000000"],
  mainGradientEnd: ["#efefef", "#494949"],
  orangeGradientEnd: "#EC880F",
  blueGradientStart: "#085BE4",
  blueGradientEnd: "#4285F4",
  orangeGradientBtn: ["#FDE9D1", "#342313"],
  mainCardGradientStart: ["#FFFFFF", "#434448"],
  mainCardGradientEnd: ["#EFEFEF", "#26292D"],
  mainCardBackgroundStart: ["#000000", "#373E47"],
  mainCardBackgroundEnd: ["#494949", "#35393D"],
  mainCardAdditional1: ["#4285F4", "#383B43"],
  mainCardAdditional2: ["#F7931A", "#4285F3"],
  mainCardPrimary: ["#FFFFFF", "#2A2C32"],
  mainCardSecondary: ["#EBEBEB", "#3B3E47"],
  additional1: ["#aacaff", "#254A88"],
  additional2: ["#ffdfB8", "#855C2e"],
  additional3: ["#E1EDFF", "#2A2F3A"],
  additional4: ["#fffaf3", "#2d2825"],
  additional5: ["#fff3f4", "#362324"],
  additional6: ["#E0FDDF", "#244A25"],
  additionalOrange2: ["#FFFAF3", "#2D2825"],
  additionalBlue2: ["#E1EDFF", "#2C3E63"],
  icon1: ["#757575", "#f7931a"],
  icon2: ["#000000", "#ffffff"],
  icon3: ["#171717", "#ededed"],
} as const;

/**
 * The tokens are the keys of `COLOURS`, so adding or removing an entry there also changes this
 * type and both palettes.
 */
export type PaletteToken = keyof typeof COLOURS;
export type Palette = Readonly<Record<PaletteToken, string>>;

/**
 * Resolves every token to one colour: side 0 is light and side 1 is dark. `background` becomes
 * "#ffffff" for 0 and "#1e1f21" for 1, while `primary` is "#F7931A" for both. The string check has
 * to come first, because indexing a plain string would return a single character, such as "#" for
 * side 0.
 */
function createPalette(side: 0 | 1): Palette {
  // `Object.fromEntries` forgets which keys it received, so the cast restores them. It holds
  // because the mapping keeps every key and yields a string for each.
  return Object.fromEntries(
    Object.entries(COLOURS).map(([token, colour]) => [
      token,
      typeof colour === "string" ? colour : colour[side],
    ]),
  ) as Palette;
}

/**
 * Both palettes are built once, when the module loads.
 */
export const lightPalette = createPalette(0);
export const darkPalette = createPalette(1);
