/*
 * Displays one step of a setup: a counter, a title, a description, an optional key box, an
 * optional warning and a row of buttons. `LinkAuthenticatorBaseScreen` passes in the entry and its
 * position, and the entry alone decides which optional parts appear.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import {
  BlockText,
  BlockTitle,
  Button,
  ButtonColor,
  type ButtonProps,
  ButtonVariant,
  FullSeparator,
} from "ui";
import { HelpSvg, type Icon, WarningSvg } from "ui/icons";
import { SetupKeyBox } from "./SetupKeyBox";

export interface StepEntry {
  /**
   * Has to differ between the steps of a list, because the base screen uses it as the React key.
   */
  title: string;
  description: string;
  Icon: Icon;
  /**
   * The setup key, which the user can copy. Pass an empty string to reserve space for the key until it has been loaded.
   */
  secret?: string;
  /** A text that opens an explanation when the user presses it. */
  warning?: string;
  /**
   * Runs when the user presses the warning, so it has no effect without `warning`.
   */
  onHelp?: () => void;
  /** The buttons of the step, in one row. The first button fills the rest of the row. */
  actionList: readonly ButtonProps[];
}

interface Props {
  item: StepEntry;
  /**
   * Counts from 1, because it is shown to the user.
   */
  index: number;
  /**
   * Whether to draw a separator below the step. With three steps, the first two have one.
   */
  notLast: boolean;
  /**
   * Only reaches the key box, so it does nothing in steps without `secret`.
   */
  onCopySecret?: () => void;
}

export const LinkAuthenticatorStep = observer(function LinkAuthenticatorStep({
  item: { title, description, Icon, secret, warning, onHelp, actionList },
  index,
  notLast,
  onCopySecret,
}: Props) {
  const strings = useStrings();
  const { palette } = useTheme();
  // The props of an action are spread last and therefore override the default variant, color and
  // style. Its `testID` is also the React key and has to be unique within the step.
  return (
    <Step>
      <Row>
        <Icon width={22} height={22} color={palette.primary} />
        <Counter>{`${strings["2FA.enable.step"]} ${index}`}</Counter>
      </Row>
      <BlockTitle>{title}</BlockTitle>
      <BlockText>{description}</BlockText>
      {secret !== undefined && <SetupKeyBox secret={secret} onPress={onCopySecret} />}
      {warning !== undefined && (
        <Warning testID="secure_secret_key_faq_icon" hitSlop={5} onPress={onHelp}>
          <WarningSvg width={18} height={18} color={palette.error} />
          <WarningText>{warning}</WarningText>
          <HelpSvg width={18} height={18} color={palette.error} />
        </Warning>
      )}
      <Row>
        {actionList.map((action, position) => (
          <Button
            key={action.testID}
            variant={ButtonVariant.PrimaryLight}
            color={ButtonColor.Secondary}
            style={position === 0 && { flex: 1 }}
            {...action}
          />
        ))}
      </Row>
      {notLast && <Line />}
    </Step>
  );
});

const Step = variance(View)(() => ({ root: { gap: 10 } }));

const Row = variance(View)(() => ({ root: { flexDirection: "row", alignItems: "center", gap: 10 } }));

const Counter = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), fontSize: 14, lineHeight: 17, color: palette.textAdditional1 },
}));

const Warning = variance(TouchableOpacity)(() => ({
  root: { flexDirection: "row", alignItems: "center", gap: 8 },
}));

/**
 * `flex: 1` lets a long text wrap and keeps the help icon at the end of the row.
 */
const WarningText = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("500"), flex: 1, fontSize: 14, lineHeight: 20, color: palette.error },
}));

const Line = variance(FullSeparator)(() => ({ root: { marginVertical: 10 } }));
