import {
  createNavigatorFactory,
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  useNavigationBuilder,
} from "@react-navigation/native";
import { type ComponentType, Fragment, type ReactElement, type ReactNode } from "react";
import { type SwitchNavigationState, SwitchRouter } from "./SwitchRouter";

/** `headerShown` and `animation` have no effect, because a switch navigator never has headers or transitions. */
interface SwitchScreenOptions {
  title?: string;
  headerShown?: boolean;
  animation?: "none";
}

/** Props of the layout around the screens. It stays mounted while the screens change. */
export interface SwitchLayoutProps {
  state: SwitchNavigationState;
  descriptors: Record<
    string,
    { navigation: NavigationProp<ParamListBase>; route: RouteProp<ParamListBase> } | undefined
  >;
  children: ReactNode;
}

interface SwitchNavigatorProps {
  initialRouteName?: string;
  screenOptions?: SwitchScreenOptions;
  layout?: (switched: SwitchLayoutProps) => ReactElement;
  /** Wraps each screen. */
  screenLayout?: (screen: { options: SwitchScreenOptions; children: ReactElement }) => ReactElement;
  children: ReactNode;
}

type SwitchScreenProps = {
  name: string;
  options?: SwitchScreenOptions;
  initialParams?: object;
  /** The navigator closes a screen if its key changes. If no screen is left, the initial one opens again. */
  navigationKey?: string;
} & ({ component: ComponentType<never> } | { children: (screen: { route: object }) => ReactElement });

function SwitchNavigator(props: SwitchNavigatorProps) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(SwitchRouter, props);
  return (
    <NavigationContent>
      {state.routes.map(({ key }) => (
        <Fragment key={key}>{descriptors[key]?.render()}</Fragment>
      ))}
    </NavigationContent>
  );
}

/** A navigator that only shows one screen at a time, and unmounts the others. */
export const createSwitchNavigator: () => {
  Navigator: ComponentType<SwitchNavigatorProps>;
  Screen: ComponentType<SwitchScreenProps>;
} = createNavigatorFactory(SwitchNavigator);
