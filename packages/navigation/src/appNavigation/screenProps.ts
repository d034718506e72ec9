import type { NavigationProp, NavigationState, RouteProp } from "@react-navigation/native";
import type { StackNavigationEventMap } from "@react-navigation/stack";
import type { ROOT, ScreenName, ScreenParams } from "core";

/** The parameters of every screen of the phone. `Root` holds the tabs. */
export type PhoneParams = ScreenParams & { [ROOT]: undefined };

/** What either layout gives the screen of that name. The ways on and back are `useAppNavigation()`'s. */
export interface ScreenProps<Name extends ScreenName> {
  /** Tabs and wide pages get no events of transitions. */
  navigation: NavigationProp<
    PhoneParams,
    Name,
    undefined,
    NavigationState<PhoneParams>,
    object,
    StackNavigationEventMap
  >;
  route: RouteProp<PhoneParams, Name>;
}
