import { variance } from "common/views";
import { View } from "react-native";
import { BaseSkeleton, Separator } from "ui";

/** Shown while a list of networks or address types is loading. */
export function OptionListSkeleton() {
  return (
    <>
      <Row>
        <BaseSkeleton width={130} height={20} />
      </Row>
      <Separator />
      <Row>
        <BaseSkeleton width={100} height={20} />
      </Row>
    </>
  );
}

const Row = variance(View)(() => ({ root: { justifyContent: "center", minHeight: 59, padding: 15 } }));
