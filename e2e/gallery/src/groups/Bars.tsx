/*
 * Shows the headers, the navigation bar, the row of tabs and the animated tab bar with sample
 * data. Handlers write the name of the pressed control to one state, and the title of the first
 * sample displays it, so a press is visible without real navigation. The tab bar needs more around
 * it: a navigator with a few screens, in a navigation tree of its own, below the provider that
 * holds whether the bar is visible.
 */
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { NavigationContainer, NavigationIndependentTree } from "@react-navigation/native";
import { useTheme } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { Text, View } from "react-native";
import {
  AnimatedBottomTabBar,
  BackButton,
  Button,
  NavigationBar,
  RootScreenHeader,
  TabBarProvider,
  TabRow,
  useTabBarContext,
} from "ui";
import {
  ExchangeTabSvg,
  GearSvg,
  HistoryTabSvg,
  type Icon,
  ReceiveTabSvg,
  SendSvg,
  SendTabSvg,
  WalletsTabSvg,
} from "ui/icons";
import { Sample } from "../Sample";
import { Screen } from "../Screen";

/**
 * Created once, outside the component. A navigator created during rendering would be a new
 * component type each time, and React would mount its screens again and lose their state.
 */
const Tabs = createBottomTabNavigator();
/**
 * The name identifies the route and is what `TabScreen` prints, while the title and the icon go to
 * the tab bar as options.
 */
const SCREENS: [name: string, title: string, icon: Icon][] = [
  ["ListWallets", "Wallets", WalletsTabSvg],
  ["PromptCryptoToReceive", "Receive", ReceiveTabSvg],
  ["PromptSourceCryptoToExchange", "Exchange", ExchangeTabSvg],
  ["PromptCryptoToSend", "Send", SendTabSvg],
  ["ListHistory", "History", HistoryTabSvg],
];

/**
 * `as const` keeps the texts as literal types instead of widening them to `string`. They look like
 * translation keys and not like the final labels.
 */
const PERIODS = [
  { key: "day", text: "currencyScreen.tab.day" },
  { key: "week", text: "currencyScreen.tab.week" },
  { key: "month", text: "currencyScreen.tab.month" },
  { key: "year", text: "currencyScreen.tab.year" },
] as const;

/**
 * The header appears twice to cover opposite cases: a count of 0 comes with an overlong title and
 * no QR button, a count of 3 with a short title and the button. The navigation container doesn't
 * set the document title, so switching tabs leaves the title of the page alone.
 */
export const Bars = observer(function Bars() {
  const { navigationContainerTheme } = useRoot();
  const [pressed, setPressed] = useState("nothing");
  // Starts at "week", so one tab is active before any press. `TabRow` doesn't keep the selection
  // here: `onPress` stores the key, and `active` compares each item with it.
  const [period, setPeriod] = useState<string>("week");
  return (
    <>
      <Sample title={`RootScreenHeader, pressed: ${pressed}`}>
        {[0, 3].map((count) => (
          <RootScreenHeader
            key={count}
            title={count ? "Wallets" : "A title that is much too long for the space in its pill"}
            unreadNotificationsTotal={count}
            showQrCodeButton={count > 0}
            onBurgerPress={() => setPressed("menu")}
            onNotificationsPress={() => setPressed("bell")}
            onQrCodePress={() => setPressed("scanner")}
          />
        ))}
      </Sample>
      <Sample title="NavigationBar">
        <NavigationBar
          title="Security"
          leftButton={<BackButton onPress={() => setPressed("back")} />}
          rightButton={<BackButton Icon={GearSvg} accessibilityLabel="Settings" />}
        />
        <NavigationBar
          title="A title that fills all the available space"
          titleIcon={<SendSvg />}
          withLargeTitle
          leftButton={<BackButton />}
        />
      </Sample>
      <Sample title="TabRow">
        <TabRow
          items={PERIODS.map((item) => ({ ...item, testID: `period-${item.key}` }))}
          active={({ key }) => key === period}
          idKey={({ key }) => key}
          textKey={({ text }) => text}
          onPress={({ key }) => setPeriod(key)}
        />
      </Sample>
      <Sample title="AnimatedBottomTabBar">
        <Screen height={300}>
          <TabBarProvider>
            <NavigationIndependentTree>
              <NavigationContainer documentTitle={{ enabled: false }} theme={navigationContainerTheme.theme}>
                <Tabs.Navigator
                  screenOptions={{ headerShown: false }}
                  tabBar={(props) => <AnimatedBottomTabBar {...props} />}
                >
                  {SCREENS.map(([name, title, Drawing]) => (
                    <Tabs.Screen
                      key={name}
                      name={name}
                      component={TabScreen}
                      options={{
                        title,
                        // The navigator decides on the color and the size, and the icon gets the
                        // same size as width and height, so it stays square.
                        tabBarIcon: ({ color, size }) => <Drawing color={color} width={size} height={size} />,
                      }}
                    />
                  ))}
                </Tabs.Navigator>
              </NavigationContainer>
            </NavigationIndependentTree>
          </TabBarProvider>
        </Screen>
      </Sample>
    </>
  );
});

/**
 * All tabs share this component, and only the route's name tells them apart. It has to be rendered
 * below `TabBarProvider`, whose context it uses to hide or show the bar.
 */
function TabScreen({ route }: { route: { name: string } }) {
  const { palette } = useTheme();
  const { open, hide, visible } = useTabBarContext();
  // Shows the bar when a screen mounts, and again if `open` becomes another function. Hiding the
  // bar doesn't trigger this, so the button below can keep it hidden.
  useEffect(open, [open]);
  return (
    <View style={{ padding: 15, gap: 10 }}>
      <Text style={{ color: palette.textMain }}>{route.name}</Text>
      <Button title="Hide or show the bar" onPress={visible ? hide : open} />
    </View>
  );
}
