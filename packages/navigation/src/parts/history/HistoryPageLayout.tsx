import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { CurrencySelectionViewContainer, useIsDimensions, WideListFrame } from "ui";

interface Props {
  /** Shown above the list. */
  header?: ReactNode;
  children: ReactNode;
}

/**
 * A page with a list, such as the history or the options of a filter. In wide windows, the list is in a box of its own.
 */
export const HistoryPageLayout = observer(function HistoryPageLayout({ header, children }: Props) {
  return (
    <CurrencySelectionViewContainer>
      {header}
      {useIsDimensions("lg") ? <WideListFrame>{children}</WideListFrame> : children}
    </CurrencySelectionViewContainer>
  );
});
