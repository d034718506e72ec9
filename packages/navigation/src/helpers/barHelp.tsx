import { urlLinks, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactElement } from "react";
import { BackButton } from "ui";
import { HelpSvg } from "ui/icons";

/** A button at the end of a bar that opens a page of help, for the tables of routes. */
export function barHelp(page: keyof typeof urlLinks, testID?: string): ReactElement {
  return <BarHelp page={page} testID={testID} />;
}

const BarHelp = observer(function BarHelp({
  page,
  testID,
}: {
  page: keyof typeof urlLinks;
  testID?: string;
}) {
  const { location } = useRoot();
  return (
    <BackButton
      testID={testID}
      Icon={HelpSvg}
      accessibilityLabel={useStrings()["2fa.tooltip"]}
      onPress={() => void location.open(urlLinks[page])}
    />
  );
});
