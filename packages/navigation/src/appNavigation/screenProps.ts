import type { NavigationProp, NavigationState, RouteProp } from "@react-navigation/native";
import type { StackNavigationEventMap } from "@react-navigation/stack";
import type { ROOT, ScreenName, ScreenParams } from "core";

/** The parameters of every screen on the phone. `Root` contains the tabs. */
export type PhoneParams = ScreenParams & { [ROOT]: undefined };

/**
 * The props that both layouts pass to the screen with this name. To open other screens or go back, use
 * `useAppNavigation()` instead of `navigation`.
 */
export interface ScreenProps<Name extends ScreenName> {
  /**
   * Don't rely on transition events. The pages of the wide layout never emit them, and the phone's tabs emit them
   * without the `closing` flag.
   */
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
