import type { ScrollView } from "common/views";
import type { RefObject } from "react";

/** A no-op, because phones have neither a mouse wheel nor arrow keys. */
export function useWheelAndKeyPaging(_scroller: RefObject<ScrollView | null>): void {}
