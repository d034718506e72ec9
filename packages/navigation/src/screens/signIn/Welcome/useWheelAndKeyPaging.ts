import type { ScrollView } from "common/views";
import type { RefObject } from "react";

/** Phones have neither. */
export function useWheelAndKeyPaging(_scroller: RefObject<ScrollView | null>): void {}
