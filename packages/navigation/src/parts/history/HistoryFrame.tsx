import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { CurrencySelectionViewContainer, useIsDimensions, WideListBox } from "ui";

interface Props {
  /** Shown above the list. */
  header?: ReactNode;
  children: ReactNode;
}

/** The page around a history or the options of a filter: the whole screen on the phone, a card in wide windows. */
export const HistoryFrame = observer(function HistoryFrame({ header, children }: Props) {
  return (
    <CurrencySelectionViewContainer>
      {header}
      {useIsDimensions("lg") ? <WideListBox>{children}</WideListBox> : children}
    </CurrencySelectionViewContainer>
  );
});
