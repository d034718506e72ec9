import type { BottomTabScreenProps } from "@react-navigation/bottom-tabs";
import type {
  CompositeScreenProps,
  NavigationProp,
  RouteProp,
  TabActionHelpers,
} from "@react-navigation/native";
import type { StackScreenProps } from "@react-navigation/stack";
import type { ROOT, ScreenName, ScreenParams } from "core";

/** The parameters of every screen of the phone. `Root` holds the tabs. */
export type PhoneParams = ScreenParams & { [ROOT]: undefined };

/** What the phone's stack gives the screen of that name. */
export type PhoneScreenProps<Name extends ScreenName> = StackScreenProps<PhoneParams, Name>;

/** What the phone's tabs give the screen of that name. It can open the screens of the stack as well. */
export type PhoneTabProps<Name extends ScreenName> = CompositeScreenProps<
  BottomTabScreenProps<PhoneParams, Name>,
  StackScreenProps<PhoneParams>
>;

/** What the wide layout gives the page of that name. What opens over the pages it can open as well. */
export interface WidePageProps<Name extends ScreenName> {
  navigation: NavigationProp<PhoneParams, Name> & TabActionHelpers<PhoneParams>;
  route: RouteProp<PhoneParams, Name>;
}
