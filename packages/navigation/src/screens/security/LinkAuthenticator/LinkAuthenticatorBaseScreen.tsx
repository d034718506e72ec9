import { observer } from "mobx-react-lite";
import { InfoBlock, SettingsBlock, SettingsPage } from "ui";
import { LinkAuthenticatorStep, type StepEntry } from "./LinkAuthenticatorStep";

interface Props {
  stepsList: readonly StepEntry[];
  onCopySecret?: () => void;
  /** Explains why there is no setup key. Shown below the steps. */
  error?: string;
}

/** Lists the steps that set up a provider of one-time codes. */
export const LinkAuthenticatorBaseScreen = observer(function LinkAuthenticatorBaseScreen({
  stepsList,
  onCopySecret,
  error,
}: Props) {
  return (
    <SettingsPage>
      <SettingsBlock>
        {stepsList.map((item, index) => (
          <LinkAuthenticatorStep
            key={item.title}
            item={item}
            index={index + 1}
            notLast={index < stepsList.length - 1}
            onCopySecret={onCopySecret}
          />
        ))}
        {error !== undefined && <InfoBlock kind="danger" text={error} />}
      </SettingsBlock>
    </SettingsPage>
  );
});
