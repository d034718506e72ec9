/*
 * Draws two rows, one for signing in and one for transactions, each with a label, a help link and
 * a switch. All state and the toggling come from useBiometricSwitches; SwitchRow only connects a
 * label, a help page and a pair of functions, so both rows look and behave alike.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { type TextKey, urlLinks, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { Switch } from "ui";
import { InfoSvg } from "ui/icons";
import { useBiometricSwitches } from "./useBiometricSwitches";

/** Lets the user choose what biometrics replace on this device: the PIN, one-time codes or both. */
export const BiometricSwitches = observer(function BiometricSwitches() {
  const switches = useBiometricSwitches();
  return (
    <Box>
      <SwitchRow
        label="biometricSettings.login"
        help={urlLinks.biometricsLogFaq}
        testID="biometry_faq_pin_icon"
        getIsActive={switches.hasSignInBiometrics}
        onPress={switches.toggleSignInBiometrics}
      />
      <Rule />
      <SwitchRow
        label="biometricSettings.transaction"
        help={urlLinks.biometricsTransactionFaq}
        testID="biometry_faq_2fa_icon"
        getIsActive={switches.hasTwoFaBiometrics}
        onPress={switches.toggleTwoFaBiometrics}
      />
    </Box>
  );
});

const SwitchRow = observer(function SwitchRow({
  label,
  help,
  testID,
  getIsActive,
  onPress,
}: {
  /**
   * Serves three times: as the visible text, as the accessible name of the switch and as part of
   * the accessible name of the help link.
   */
  label: TextKey;
  /**
   * Address of the page that the info icon opens. The icon is a touch target of its own, so
   * pressing it does not toggle the switch.
   */
  help: string;
  testID: string;
  /**
   * Handed to Switch as a function rather than a value, so this row does not read the state
   * itself.
   */
  getIsActive: () => boolean;
  onPress: () => unknown;
}) {
  const { location } = useRoot();
  const strings = useStrings();
  const { palette } = useTheme();
  return (
    <Row>
      <Label>{strings[label]}</Label>
      <TouchableOpacity
        testID={testID}
        accessibilityRole="link"
        accessibilityLabel={`${strings["2fa.tooltip"]}: ${strings[label]}`}
        hitSlop={12}
        onPress={() => void location.open(help)}
      >
        <InfoSvg color={palette.uiAdditional1} />
      </TouchableOpacity>
      <End>
        <Switch accessibilityLabel={strings[label]} getIsActive={getIsActive} onPress={onPress} />
      </End>
    </Row>
  );
});

const Box = variance(View)(({ palette }) => ({
  root: { borderWidth: 1, borderColor: palette.uiSecondary, borderRadius: 8 },
}));

const Rule = variance(View)(({ palette }) => ({
  root: { height: 1, marginHorizontal: 15, backgroundColor: palette.uiSecondary },
}));

const Row = variance(View)(() => ({
  root: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 52, paddingHorizontal: 15 },
}));

/**
 * Shrinking lets a long translation wrap instead of pushing the icon and the switch out of the
 * row.
 */
const Label = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), flexShrink: 1, fontSize: 15, color: palette.textPrimary },
}));

/**
 * The automatic left margin takes up the free space, which keeps the switch at the right edge
 * however short the label is.
 */
const End = variance(View)(() => ({ root: { marginLeft: "auto" } }));
