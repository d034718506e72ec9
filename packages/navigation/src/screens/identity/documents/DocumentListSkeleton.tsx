import { variance } from "common/views";
import { View } from "react-native";
import { BaseSkeleton } from "ui";

/** Stands for the kinds of documents until they are known. */
export function DocumentListSkeleton() {
  return (
    <Bars>
      <BaseSkeleton height={50} />
      <BaseSkeleton height={50} />
      <BaseSkeleton height={50} />
      <BaseSkeleton height={50} />
    </Bars>
  );
}

const Bars = variance(View)(() => ({ root: { gap: 2 } }));
