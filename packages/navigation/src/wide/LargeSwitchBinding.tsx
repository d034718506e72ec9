/*
 * Registers the available entries of `widePages` as screens of a switch navigator, starting with
 * the wallet list. The navigator hands its state, descriptors and content to
 * `CompositeSwitchBinding`, which draws the layout around the page.
 */
import { createSwitchNavigator } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { formatScreenTitle, ScreenWithInitialFocus } from "../appNavigation";
import { CompositeSwitchBinding } from "./CompositeSwitchBinding";
import { widePages } from "./wideRoutes";

const { Navigator, Screen } = createSwitchNavigator();

/** Shows one page of the wide layout at a time. */
export const LargeSwitchBinding = observer(function LargeSwitchBinding() {
  const root = useRoot();
  const strings = useStrings();
  // `isShown` runs during the render, so a change in the observables it reads registers or removes
  // the page. `?? true` keeps pages that lack the function.
  return (
    <Navigator
      initialRouteName="ListWallets"
      layout={(switched) => <CompositeSwitchBinding {...switched} />}
      screenLayout={({ options, children }) => (
        <ScreenWithInitialFocus title={options.title}>{children}</ScreenWithInitialFocus>
      )}
    >
      {Object.entries(widePages)
        .filter(([_, { isShown }]) => isShown?.(root) ?? true)
        .map(([name, { component, title }]) => (
          <Screen
            key={name}
            name={name}
            component={component}
            options={{ title: formatScreenTitle(title, strings) }}
          />
        ))}
    </Navigator>
  );
});
