import { useNavigation } from "@react-navigation/native";
import type { StackNavigationProp } from "@react-navigation/stack";
import { useLayoutEffect } from "react";
import type { PhoneParams } from "../../appNavigation";

/** Writes into the bar over a phone's screen what its route alone does not tell. */
export function useHeaderTitle(headerTitle: string): void {
  const navigation = useNavigation<StackNavigationProp<PhoneParams>>();
  useLayoutEffect(() => navigation.setOptions({ headerTitle }), [navigation, headerTitle]);
}
