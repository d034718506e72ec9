import type { ScrollView } from "common/views";
import type { RefObject } from "react";

/** A no-op, because phone users turn the pages by swiping. */
export function useWheelAndKeyPaging(_scroller: RefObject<ScrollView | null>): void {}
