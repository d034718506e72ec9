import { variance } from "common/views";
import { View } from "react-native";
import { BaseSkeleton } from "ui";
import { HeaderTag } from "ui/cards";

/** A placeholder for the content of the right card on the limits page of the wide layout. */
export function LimitSkeleton() {
  return (
    <>
      <HeaderTag>
        <BaseSkeleton width={90} height={20} />
        <BaseSkeleton width={20} height={20} isRounded style={{ marginLeft: "auto", marginRight: 6 }} />
        <BaseSkeleton width={30} height={20} />
      </HeaderTag>
      <Body>
        <BaseSkeleton height={35} style={{ marginBottom: 25 }} />
        <BaseSkeleton width={200} height={16} />
        <BaseSkeleton height={50} />
      </Body>
    </>
  );
}

const Body = variance(View)(() => ({ root: { gap: 10, padding: 20 } }));
