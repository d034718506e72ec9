/*
 * Shows `itemCount` placeholder rows in a scroll view, with a separator above each row but the
 * first: three rows get two separators.
 */
import { ScrollView } from "common/views";
import { Fragment } from "react";
import { RowSeparator } from "./rowLayout";
import { WalletSkeleton } from "./WalletSkeleton";

export function WalletListSkeleton({ itemCount = 1 }: { itemCount?: number }) {
  return (
    <ScrollView overScrollMode="never">
      {Array.from({ length: itemCount }, (_, index) => (
        <Fragment key={index}>
          {index > 0 && <RowSeparator />}
          <WalletSkeleton />
        </Fragment>
      ))}
    </ScrollView>
  );
}
