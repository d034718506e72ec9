import { View } from "react-native";

/** The page that the wide layout opens on. */
export function LargeListWalletsBinding() {
  return <View />;
}
