import { createContext } from "react";
import type { View } from "react-native";

/** The keys of a pad, and what each does. */
export const PadKeys = createContext(new Map<View, () => void>());
