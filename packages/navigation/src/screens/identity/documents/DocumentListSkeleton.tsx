import { variance } from "common/views";
import { View } from "react-native";
import { BaseSkeleton } from "ui";

/** A placeholder for the types of documents until they have been loaded. */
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
