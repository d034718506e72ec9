import { PressedLinksImpl } from "common";

/** All composition roots of this process share this instance. */
export const pressedLinks = new PressedLinksImpl();
