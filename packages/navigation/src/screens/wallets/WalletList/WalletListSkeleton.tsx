/*
 * Fills a scroll view with placeholder rows: one by default, none for an `itemCount` of 0.
 */
import { ScrollView } from "common/views";
import { WalletSkeleton } from "./WalletSkeleton";

export function WalletListSkeleton({ itemCount = 1 }: { itemCount?: number }) {
  return (
    <ScrollView overScrollMode="never">
      {Array.from({ length: itemCount }, (_, index) => (
        <WalletSkeleton key={index} />
      ))}
    </ScrollView>
  );
}
