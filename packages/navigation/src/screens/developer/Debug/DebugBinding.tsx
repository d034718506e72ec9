/*
 * Draws the developer panel and connects its buttons straight to the services of the root. Typed
 * values are kept in component state and handed over on a press, while reading and clearing the
 * stored data goes through one DebugPanelState. That object is observable, so the stored content
 * appears as soon as its read has finished. Other screens are opened through appNavigation, except
 * for inner links, which go to the navigation container by name.
 */
import { ScrollView, variance } from "common/views";
import { useLogExporter, useRoot } from "core";
import { observer } from "mobx-react-lite";
import { type ComponentProps, useEffect, useState } from "react";
import { View } from "react-native";
import {
  Button,
  ButtonColor,
  ButtonVariant,
  EXTRA_BOTTOM_OFFSET,
  Input,
  InputType,
  SafeAreaInset,
  SafeAreaScrollView,
  useIsDimensions,
  useTabBarLayout,
} from "ui";
import { useAppNavigation } from "../../../appNavigation";
import { ButtonErrorInComponent } from "./ButtonErrorInComponent";
import { DebugPanelState } from "./DebugPanelState";
import { PrettyJsonDisplay } from "./PrettyJsonDisplay";

/**
 * The variants that the test message picks from at random.
 */
const VARIANTS = ["primary", "success", "info", "danger"] as const;

/** Tools for developers, as a tab on the phone and a page in the wide layout. */
export const DebugBinding = observer(function DebugBinding() {
  const root = useRoot();
  const appNavigation = useAppNavigation();
  const isWide = useIsDimensions("lg");
  // Hooks must run in the same order on every render, so the tab bar is measured in the wide
  // layout too and its height dropped afterwards.
  const { height } = useTabBarLayout();
  const barHeight = isWide ? 0 : height;
  // The initializer runs only on the first render. A new state for each render would lose the
  // storage content that was read before.
  const [state] = useState(() => new DebugPanelState(root));
  const log = useLogExporter();
  // Stays empty until the promise below resolves; the button shows "-" meanwhile, but copies the
  // value itself.
  const [installReferrer, setInstallReferrer] = useState("");
  const [pin, setPin] = useState("");
  const [refreshToken, setRefreshToken] = useState("");
  const [deviceId, setDeviceId] = useState("");
  const [localPin, setLocalPin] = useState("");
  const [link, setLink] = useState("");
  const [innerLink, setInnerLink] = useState("");
  // The root is the only dependency, so the referrer is asked for once per mount and not on each
  // render.
  useEffect(() => {
    void root.installReferrerIdentification.getInstallReferrer().then(setInstallReferrer);
  }, [root]);

  // Takes a route name with optional parameters in the form of a query, and not a full URL. Blank
  // input is ignored without a message.
  const openInnerLink = () => {
    if (innerLink.trim() === "") {
      return;
    }
    // "ListLogs?from=debug&page=2" becomes the name "ListLogs" and the params { from: "debug",
    // page: "2" }. Without a "?" the query is empty and the params are an empty object.
    const [name = "", query = ""] = innerLink.split("?");
    try {
      // URLSearchParams decodes the values but leaves them all strings, so a screen opened this
      // way gets "2" and not 2. Until the container has a ref, the call does nothing.
      root.navigationContainer.ref?.navigate(name, Object.fromEntries(new URLSearchParams(query)));
    } catch {
      // Reached only when something above throws, and keeps that error inside the press handler.
      root.alert.alert("Invalid link format");
    }
  };
  // The text repeats "long " 14 times, 70 characters, to show how a message wraps. Its timeout of
  // 100,000 is far above the 8,000 that DebugPanelState uses, which leaves time to look at it. A
  // random value of 0.6 gives index 2, the "info" variant.
  const showFlashMessage = () =>
    root.flashMessage.showMessage({
      title: "Test message",
      text: `Test ${"long ".repeat(14)}message text `,
      timeout: 100_000,
      variant: VARIANTS[Math.floor(Math.random() * VARIANTS.length)],
    });
  // Either the tab bar or the safe area makes room at the bottom, not both. With a bar of 80 the
  // inset is NONE and the padding is 80 plus EXTRA_BOTTOM_OFFSET; in the wide layout the height is
  // 0, so the inset is BOTTOM and only the offset remains.
  return (
    <SafeAreaScrollView
      keyboardAvoiding
      insets={barHeight ? SafeAreaInset.NONE : SafeAreaInset.BOTTOM}
      contentContainerStyle={{ paddingBottom: barHeight + EXTRA_BOTTOM_OFFSET }}
    >
      <Section>
        <Button
          color={ButtonColor.Secondary}
          variant={ButtonVariant.Text}
          title={root.debug.logEnabled ? "Disable logs" : "Enable logs"}
          onPress={() => root.debug.toggleLog()}
        />
        <Button title="COPY LOG" onPress={log.copyLog} />
        <Button
          title={`Install referrer: ${installReferrer || "-"}`}
          onPress={() => log.copy(installReferrer)}
        />
        <Button title="SHARE LOG" onPress={log.shareLog} />
        <Button title="SAVE LOG" onPress={log.saveLog} />
        <Button
          color={ButtonColor.Secondary}
          variant={ButtonVariant.Text}
          title="Logs"
          onPress={() => appNavigation.open("ListLogs")}
        />
        <Button
          color={ButtonColor.Secondary}
          variant={ButtonVariant.Text}
          title="Logs for sign out bug"
          onPress={() => appNavigation.open("ListSignOutReasonLogs")}
        />
        <Button title="Create env" onPress={() => appNavigation.open("PromptEnvironmentForm")} />
        <Button title="Switch env" onPress={() => appNavigation.open("ListEnvironment")} />
      </Section>
      <Section>
        <Button color={ButtonColor.Success} title="Enable biometrics" />
      </Section>
      <Section>
        <Field placeholder="pin" type={InputType.Numeric} value={pin} onChangeText={setPin} />
        <Field placeholder="refresh token" value={refreshToken} onChangeText={setRefreshToken} />
        <Field placeholder="device id" value={deviceId} onChangeText={setDeviceId} />
        <Button
          color={ButtonColor.Error}
          title="Set credentials"
          onPress={() => void root.authHelper.signInByRefreshToken(pin, refreshToken, deviceId)}
        />
        <Button title="Show flash message" onPress={showFlashMessage} />
      </Section>
      <Section>
        <Field placeholder="Local Pin" type={InputType.Numeric} value={localPin} onChangeText={setLocalPin} />
      </Section>
      <Section>
        <Button
          color={ButtonColor.Error}
          variant={ButtonVariant.Text}
          title="Sign out"
          onPress={() => void root.authHelper.signOut({ reason: "DebugScreen" })}
        />
      </Section>
      <Section>
        <Button
          variant={ButtonVariant.Danger}
          title="NATIVE CRASH"
          onPress={() => root.manualTestHelper.nativeCrash()}
        />
        <Button
          variant={ButtonVariant.Danger}
          title="Raise Internal error"
          onPress={() => void root.tovrinWalletJsonRpcClient.call("error", undefined)}
        />
        <ButtonErrorInComponent />
      </Section>
      <Section>
        <Button title="Show plain storage" onPress={() => void state.showPlainStorage()} />
        {state.plainStorage && (
          <ScrollView nestedScrollEnabled style={{ maxHeight: 300 }}>
            <PrettyJsonDisplay json={state.plainStorage} />
          </ScrollView>
        )}
      </Section>
      <Section>
        <Button
          variant={ButtonVariant.Danger}
          title="Disable debug"
          onPress={() => root.debug.disableDebug()}
        />
        <Button
          variant={ButtonVariant.Danger}
          title="Clear plain storage"
          onPress={() => void state.clearPlainStorage()}
        />
        <Button
          variant={ButtonVariant.Danger}
          title="Clear SecureStorage"
          onPress={() => void state.clearSecureStorage()}
        />
      </Section>
      <Section>
        <Button title="Disconnect WS" onPress={() => void root.connection.disconnect()} />
      </Section>
      <Section>
        <Field placeholder="com.tovrinwallet://" value={link} onChangeText={setLink} />
        <Button title="Open the link" onPress={() => void root.location.open(link)} />
      </Section>
      <Section isLast>
        <Field placeholder="Enter inner link" value={innerLink} onChangeText={setInnerLink} />
        <Button title="Open inner link" onPress={openInnerLink} />
      </Section>
    </SafeAreaScrollView>
  );
});

/**
 * Tokens, ids and links must arrive as typed, so capitals and corrections are off. The props are
 * spread last, so a single field can still turn them on again.
 */
function Field(props: ComponentProps<typeof Input>) {
  return <Input autoCapitalize="none" autoCorrect={false} {...props} />;
}

/**
 * Each section draws the line below itself; isLast removes it where nothing follows.
 */
const Section = variance(View)(({ palette }) => ({
  root: { gap: 10, padding: 15, borderBottomWidth: 1, borderBottomColor: palette.uiSecondary },
  isLast: { borderBottomWidth: 0 },
}));
