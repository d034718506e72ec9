import { PressedLinksImpl } from "common";

/** Every root of this process has this one. */
export const pressedLinks = new PressedLinksImpl();
