import type { RefObject } from "react";
import type { ScrollView } from "react-native";

/** Phones have neither. */
export function useWheelAndKeys(_scroller: RefObject<ScrollView | null>): void {}
