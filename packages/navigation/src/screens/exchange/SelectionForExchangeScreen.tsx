/*
 * Wraps the shared wallet picker: the caller supplies the currencies and handlers, while the
 * search, back title and empty texts are set here.
 */
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import { SourceWalletPicker } from "../../parts";

/**
 * The omitted props are set after the spread below, so a caller's values for them would be
 * overridden.
 */
type Props = Omit<ComponentProps<typeof SourceWalletPicker>, "hideSearch" | "emptyBackTitle" | "noFunds">;

/** Lets the user choose one side of an exchange. */
export const SelectionForExchangeScreen = observer(function SelectionForExchangeScreen(props: Props) {
  const strings = useStrings();
  const { deviceInfo } = useRoot();
  return (
    <SourceWalletPicker
      {...props}
      hideSearch={deviceInfo.isTablet()}
      emptyBackTitle={strings["screenTitle.change"]}
      noFunds={{ title: "selectionForExchange.empty.title", message: "selectionForExchange.empty.text" }}
    />
  );
});
