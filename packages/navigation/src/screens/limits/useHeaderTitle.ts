import { useNavigation } from "@react-navigation/native";
import type { StackNavigationProp } from "@react-navigation/stack";
import { useLayoutEffect } from "react";
import type { PhoneParams } from "../../appNavigation";

/** Sets the title in the phone's navigation bar, unless the `header` of the route already contains a title. */
export function useHeaderTitle(headerTitle: string): void {
  const navigation = useNavigation<StackNavigationProp<PhoneParams>>();
  useLayoutEffect(() => navigation.setOptions({ headerTitle }), [navigation, headerTitle]);
}
