import { getHeaderTitle } from "@react-navigation/elements";
import type { NavigationProp, ParamListBase, StackActionHelpers } from "@react-navigation/native";
import { throttleLeading } from "common";
import { type Root, useKeyboardDismiss, useRoot } from "core";
import { observer } from "mobx-react-lite";
import { type ComponentType, type ReactElement, useCallback, useState } from "react";
import { BackButton as ArrowButton } from "./BackButton";
import { DEFAULT_ROUTE_NAME } from "./constants";
import { NavigationBar, type NavigationBarProps } from "./NavigationBar";

type StackNavigation = NavigationProp<ParamListBase> & StackActionHelpers<ParamListBase>;

interface HeaderProps {
  options: Parameters<typeof getHeaderTitle>[0];
  navigation: StackNavigation;
}

export interface NavigationBarConfiguration extends NavigationBarProps {
  /** Replaces the screen's own title. */
  screenTitle?: string | ((root: Root) => string | undefined);
  headerTitleVisible?: boolean;
  withBackButton?: boolean;
  BackButton?: ComponentType<{ testID: string; onPress: () => void }>;
  /** Called when the user presses the back button and there is no previous screen. */
  onEmptyHistoryBack?: (navigation: StackNavigation) => void;
}

/** Creates the `header` option for the screens of a stack. */
export function createNavigationBar(
  configuration: NavigationBarConfiguration = {},
): (props: HeaderProps) => ReactElement {
  return ({ options, navigation }) => (
    <ConfiguredNavigationBar configuration={configuration} options={options} navigation={navigation} />
  );
}

const ConfiguredNavigationBar = observer(function ConfiguredNavigationBar({
  configuration,
  options,
  navigation,
}: HeaderProps & { configuration: NavigationBarConfiguration }) {
  const {
    screenTitle,
    headerTitleVisible = true,
    withBackButton = false,
    BackButton = ArrowButton,
    onEmptyHistoryBack,
    ...barProps
  } = configuration;
  const onBackPress = useBackAction(navigation, onEmptyHistoryBack);
  const root = useRoot();
  const ownTitle = typeof screenTitle === "function" ? screenTitle(root) : screenTitle;
  const title = ownTitle || getHeaderTitle(options, DEFAULT_ROUTE_NAME);
  return (
    <NavigationBar
      title={headerTitleVisible ? title : undefined}
      leftButton={withBackButton && <BackButton testID="back_scrn_btn" onPress={onBackPress} />}
      {...barProps}
    />
  );
});

/**
 * How long to ignore further presses of the back button, in milliseconds. The button is still visible while its screen
 * slides out, so a double tap would go back twice.
 */
const PRESS_PAUSE = 400;

function useBackAction(
  navigation: StackNavigation,
  onEmptyHistoryBack: NavigationBarConfiguration["onEmptyHistoryBack"],
): () => void {
  const goBack = useCallback(() => {
    if (navigation.canGoBack()) {
      navigation.goBack();
    } else {
      onEmptyHistoryBack?.(navigation);
    }
  }, [navigation, onEmptyHistoryBack]);
  const goBackWithoutKeyboard = useKeyboardDismiss(goBack);
  const [pressOnce] = useState(() => throttleLeading((act: () => void) => act(), PRESS_PAUSE));
  return useCallback(() => pressOnce(goBackWithoutKeyboard), [pressOnce, goBackWithoutKeyboard]);
}
