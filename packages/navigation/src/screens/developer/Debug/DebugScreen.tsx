/*
 * Draws the developer panel from props alone: each press calls a callback, and what the services
 * do with it is up to the container. The only state here is the text in the input fields, which is
 * passed along as arguments when its button is pressed. Results come back as props, such as the
 * storage content or the log switch, and change what is drawn.
 */
import { ScrollView, variance } from "common/views";
import type { LogExporterActions } from "core";
import { observer } from "mobx-react-lite";
import { type ComponentProps, useState } from "react";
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
} from "ui";
import { ButtonErrorInComponent } from "./ButtonErrorInComponent";
import { PrettyJsonDisplay } from "./PrettyJsonDisplay";

/**
 * The part of the props that depends on where the panel is placed. DebugContainer takes exactly
 * these and passes them through, so whoever mounts it decides how the other screens are opened.
 */
export interface DebugWays {
  goToLogs: () => void;
  goToSignOutReasonLogs: () => void;
  goToEnvironmentList: () => void;
  goToEnvironmentForm: () => void;
  /**
   * Left out or 0 means that no tab bar covers the panel, and the safe area at the bottom is then
   * kept clear instead.
   */
  bottomTabBarHeight?: number;
}

/**
 * The container fills in everything beyond DebugWays. The actions for copying, sharing and saving
 * the log come from LogExporterActions, under the names that useLogExporter returns.
 */
interface Props extends DebugWays, LogExporterActions {
  isLogEnabled: boolean;
  toggleLog: () => void;
  /**
   * Empty until it is known; the button then shows "-".
   */
  installReferrer: string;
  /**
   * All three are strings, so the compiler won't notice a mixed-up order: pin, refresh token,
   * device id.
   */
  signIn: (pin: string, refreshToken: string, deviceId: string) => void;
  signOut: () => void;
  showFlashMessage: () => void;
  crash: () => void;
  /**
   * The container sends a call named "error" to the server for this, unlike
   * ButtonErrorInComponent, which fails while rendering.
   */
  raiseServerError: () => void;
  /**
   * What the last successful read found; later changes to the storage don't show until it is read
   * again. Undefined before the first read, which hides the JSON view, while an empty storage is
   * an empty object and still shows it.
   */
  plainStorage?: Record<string, string>;
  showPlainStorage: () => void;
  /**
   * If the app isn't on the default server, DebugPanelState also switches back to that one, which
   * signs the user out.
   */
  clearPlainStorage: () => void;
  /**
   * Deletes a fixed set of keys one after the other. A key that fails doesn't stop the rest, and
   * is named in the message at the end.
   */
  clearSecureStorage: () => void;
  disableDebug: () => void;
  disconnect: () => void;
  /**
   * Takes a whole link and goes through the app's location service, whereas openInnerLink takes a
   * route name with an optional query.
   */
  openLink: (link: string) => void;
  openInnerLink: (link: string) => void;
}

/** What developers need of a running app. */
export const DebugScreen = observer(function DebugScreen({ bottomTabBarHeight = 0, ...props }: Props) {
  // Typing renders only this component again, not the container. The texts are gone once the panel
  // is unmounted.
  const [pin, setPin] = useState("");
  const [refreshToken, setRefreshToken] = useState("");
  const [deviceId, setDeviceId] = useState("");
  const [localPin, setLocalPin] = useState("");
  const [link, setLink] = useState("");
  const [innerLink, setInnerLink] = useState("");
  // With a tab bar of 60 the inset is NONE and the content ends 60 plus EXTRA_BOTTOM_OFFSET above
  // the edge. With 0 the inset is BOTTOM and the padding is the offset alone. Using both for a tab
  // bar would leave a double gap.
  return (
    <SafeAreaScrollView
      keyboardAvoiding
      insets={bottomTabBarHeight ? SafeAreaInset.NONE : SafeAreaInset.BOTTOM}
      contentContainerStyle={{ paddingBottom: bottomTabBarHeight + EXTRA_BOTTOM_OFFSET }}
    >
      <Section>
        <Button
          color={ButtonColor.Secondary}
          variant={ButtonVariant.Text}
          title={props.isLogEnabled ? "Disable logs" : "Enable logs"}
          onPress={props.toggleLog}
        />
        <Button title="COPY LOG" onPress={props.copyLog} />
        <Button
          title={`Install referrer: ${props.installReferrer || "-"}`}
          onPress={() => props.copy(props.installReferrer)}
        />
        <Button title="SHARE LOG" onPress={props.shareLog} />
        <Button title="SAVE LOG" onPress={props.saveLog} />
        <Button
          color={ButtonColor.Secondary}
          variant={ButtonVariant.Text}
          title="Logs"
          onPress={props.goToLogs}
        />
        <Button
          color={ButtonColor.Secondary}
          variant={ButtonVariant.Text}
          title="Logs for sign out bug"
          onPress={props.goToSignOutReasonLogs}
        />
        <Button title="Create env" onPress={props.goToEnvironmentForm} />
        <Button title="Switch env" onPress={props.goToEnvironmentList} />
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
          onPress={() => props.signIn(pin, refreshToken, deviceId)}
        />
        <Button title="Show flash message" onPress={props.showFlashMessage} />
      </Section>
      <Section>
        <Field placeholder="Local Pin" type={InputType.Numeric} value={localPin} onChangeText={setLocalPin} />
      </Section>
      <Section>
        <Button
          color={ButtonColor.Error}
          variant={ButtonVariant.Text}
          title="Sign out"
          onPress={props.signOut}
        />
      </Section>
      <Section>
        <Button variant={ButtonVariant.Danger} title="NATIVE CRASH" onPress={props.crash} />
        <Button
          variant={ButtonVariant.Danger}
          title="Raise Internal error"
          onPress={props.raiseServerError}
        />
        <ButtonErrorInComponent />
      </Section>
      <Section>
        <Button title="Show plain storage" onPress={props.showPlainStorage} />
        {props.plainStorage && (
          <ScrollView nestedScrollEnabled style={{ maxHeight: 300 }}>
            <PrettyJsonDisplay json={props.plainStorage} />
          </ScrollView>
        )}
      </Section>
      <Section>
        <Button variant={ButtonVariant.Danger} title="Disable debug" onPress={props.disableDebug} />
        <Button
          variant={ButtonVariant.Danger}
          title="Clear plain storage"
          onPress={props.clearPlainStorage}
        />
        <Button
          variant={ButtonVariant.Danger}
          title="Clear SecureStorage"
          onPress={props.clearSecureStorage}
        />
      </Section>
      <Section>
        <Button title="Disconnect WS" onPress={props.disconnect} />
      </Section>
      <Section>
        <Field placeholder="com.tovrinwallet://" value={link} onChangeText={setLink} />
        <Button title="Open the link" onPress={() => props.openLink(link)} />
      </Section>
      <Section isLast>
        <Field placeholder="Enter inner link" value={innerLink} onChangeText={setInnerLink} />
        <Button title="Open inner link" onPress={() => props.openInnerLink(innerLink)} />
      </Section>
    </SafeAreaScrollView>
  );
});

/**
 * Switches off the keyboard's help, which would alter tokens and links. A field's own props come
 * last and take precedence.
 */
function Field(props: ComponentProps<typeof Input>) {
  return <Input autoCapitalize="none" autoCorrect={false} {...props} />;
}

/**
 * The line belongs to the section above it, so the last section drops it through isLast.
 */
const Section = variance(View)(({ palette }) => ({
  root: { gap: 10, padding: 15, borderBottomWidth: 1, borderBottomColor: palette.uiSecondary },
  isLast: { borderBottomWidth: 0 },
}));
