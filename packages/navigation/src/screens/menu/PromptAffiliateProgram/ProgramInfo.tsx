/*
 * Fills an `InfoBlock` with a picture and the text keys of the affiliate programme, and gives it a
 * button as its child. The block gets bare text keys, whereas the button needs finished text, so
 * only the button's title is looked up here. A press opens `urlLinks.affiliate` through
 * `location`, and nothing waits for the result.
 */
import { urlLinks, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Button, ButtonIconPosition, ButtonVariant } from "ui";
import Picture from "ui/assets/affiliate-transparent.svg";
import { OpenLinkSVG } from "ui/icons";
import { InfoBlock } from "./InfoBlock";

/** Explains the affiliate programme, with a button that opens its page on the website. */
export const ProgramInfo = observer(function ProgramInfo() {
  const { location } = useRoot();
  const strings = useStrings();
  return (
    <InfoBlock
      Picture={<Picture width={120} height={120} />}
      title="affiliateScreen.title"
      text="affiliateScreen.description"
    >
      <Button
        variant={ButtonVariant.PrimaryLight}
        title={strings["affiliateScreen.btn.more"]}
        Icon={OpenLinkSVG}
        iconPosition={ButtonIconPosition.Right}
        style={{ alignSelf: "stretch" }}
        onPress={() => void location.open(urlLinks.affiliate)}
      />
    </InfoBlock>
  );
});
