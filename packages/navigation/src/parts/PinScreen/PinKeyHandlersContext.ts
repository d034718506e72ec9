import { createContext } from "react";
import type { View } from "react-native";

/** The keys of a PIN pad, with the function that each of them calls. */
export const PinKeyHandlersContext = createContext(new Map<View, () => void>());
