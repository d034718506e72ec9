/*
 * Runs a small stack navigator with two screens inside the gallery, to show the navigation bars,
 * an input screen and a spinner working together. The first screen leads to the e-mail screen, and
 * its bar handles going back when there is no history. Events from the bar and the input are
 * written to a log above the simulated screen. The navigator is kept independent of any navigation
 * around it, and it leaves the document's title alone.
 */
import {
  NavigationContainer,
  NavigationIndependentTree,
  type NavigationProp,
  type ParamListBase,
} from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { Text, View } from "react-native";
import { Button, createNavigationBar, InputScreen, SafeAreaInset, SendTwoFaSpinner } from "ui";
import { Sample } from "../Sample";
import { Screen } from "../Screen";

/**
 * Created once outside the component, because a new navigator on each render would be a new
 * component type, and React would remount it and lose the current screen. The navigator's Screen
 * is renamed to Route, since the gallery's own Screen is used here too.
 */
const { Navigator, Screen: Route } = createStackNavigator();

/** A stack of screens, each with its own navigation bar. */
export const Stack = observer(function Stack() {
  // The theme is read inside an observer, so the container and the log's text follow it when it
  // changes.
  const { navigationContainerTheme } = useRoot();
  // Stands outside the navigator, so it stays visible whichever screen is open.
  const [log, setLog] = useState<string[]>([]);
  // Lives above the navigator, although only the first screen uses it. That screen is given as a
  // render function, so it picks up the new value when this component renders again.
  const [isSpinning, setSpinning] = useState(false);
  // Also passed directly as the input screen's `onSubmit`, so the submitted text itself becomes a
  // log entry.
  const note = (event: string) => setLog((latest) => [...latest, event]);
  return (
    <Sample title="createNavigationBar, InputScreen, SendTwoFaSpinner">
      <Text style={{ color: navigationContainerTheme.theme.colors.text }}>{log.join()}</Text>
      <Screen>
        <NavigationIndependentTree>
          <NavigationContainer theme={navigationContainerTheme.theme} documentTitle={{ enabled: false }}>
            <Navigator>
              <Route
                name="Profile"
                options={{
                  header: createNavigationBar({
                    withBackButton: true,
                    // Profile is the first route and therefore the one the stack opens with. There
                    // is nothing to go back to, so its back button ends up here and adds "home" to
                    // the log. The e-mail screen needs no such handler, as it is reached from
                    // Profile.
                    onEmptyHistoryBack: () => note("home"),
                  }),
                }}
              >
                {({ navigation }: { navigation: NavigationProp<ParamListBase> }) => (
                  <View style={{ padding: 15, gap: 10 }}>
                    <Button title="E-mail" onPress={() => navigation.navigate("Email")} />
                    <Button
                      title="Confirm"
                      onPress={() => {
                        // Simulates a confirmation that takes a while: the spinner is visible at
                        // once and hides after two seconds.
                        setSpinning(true);
                        setTimeout(() => setSpinning(false), 2000);
                      }}
                    />
                    <SendTwoFaSpinner visible={isSpinning} />
                  </View>
                )}
              </Route>
              <Route
                name="Email"
                options={{ title: "E-mail", header: createNavigationBar({ withBackButton: true }) }}
              >
                {() => (
                  <InputScreen
                    value="me@example.com"
                    label="E-mail"
                    placeholder="name@example.com"
                    insets={SafeAreaInset.BOTTOM}
                    extra={{ bottom: 15 }}
                    onSubmit={note}
                  />
                )}
              </Route>
            </Navigator>
          </NavigationContainer>
        </NavigationIndependentTree>
      </Screen>
    </Sample>
  );
});
