import { useNavigation } from "@react-navigation/native";
import type { StackNavigationProp } from "@react-navigation/stack";
import { useLayoutEffect } from "react";
import type { PhoneParams } from "../../appNavigation";

/** Sets the title in the phone's navigation bar. Only works if the route's `header` has no title of its own. */
export function useSetHeaderTitle(headerTitle: string): void {
  const navigation = useNavigation<StackNavigationProp<PhoneParams>>();
  useLayoutEffect(() => navigation.setOptions({ headerTitle }), [navigation, headerTitle]);
}
