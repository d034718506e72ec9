import { useRoute } from "@react-navigation/native";
import { urlLinks, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ReactElement } from "react";
import { BackButton } from "ui";
import { HelpSvg } from "ui/icons";

/** The name of a help page, or a function that creates its URL from the parameters of the screen. */
type HelpPage = keyof typeof urlLinks | ((params: never) => string);

/** Creates the help button at the end of a navigation bar. */
export function createHeaderHelpButton(page: HelpPage, testID?: string): ReactElement {
  return <BarHelp page={page} testID={testID} />;
}

const BarHelp = observer(function BarHelp({ page, testID }: { page: HelpPage; testID?: string }) {
  const { location } = useRoot();
  const { params } = useRoute();
  return (
    <BackButton
      testID={testID}
      Icon={HelpSvg}
      accessibilityLabel={useStrings()["2fa.tooltip"]}
      onPress={() => void location.open(typeof page === "function" ? page(params as never) : urlLinks[page])}
    />
  );
});
