/** The files with the main roads. `PHONE_FLOWS="*" npm run phone` walks all that can be walked. */
const MAIN = "{exchange,history,pin,receive,return,routes,security,send,signIn}";

export const FILES = `src/${process.env.PHONE_FLOWS ?? MAIN}.e2e.ts`;

/** By what they need and the stand-in lacks: the flows that it can't walk. */
const LEFT_OUT = {
  "the address and the ground of a page": ["the address stays", "the page is orange"],
  "a browser's mouse, keys, focus and dialogs": [
    "wide .* by finger or mouse",
    "is called by its question",
    "is read by key",
    "the tour of buying can be left",
    "the menu works by keyboard",
    "the focus goes along",
  ],
  "a browser's own measures": ["the welcome and the congratulation", "both ends of a long address"],
  "a page with controls": ["the gallery", "controls answer", "a sheet can be drawn down"],
  // `npm run phone -- -t wide` walks them.
  "a tablet": ["wide"],
};

/** The names of all others. */
export const WALKED = new RegExp(`^(?!.*(${Object.values(LEFT_OUT).flat().join("|")}))`);
