import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { EXTRA_BOTTOM_OFFSET, useIsDimensions } from "../../theme";
import { SafeAreaInset, SafeAreaScrollView, type SafeAreaScrollViewProps } from "../layouts";

export interface PageCardProps extends Omit<SafeAreaScrollViewProps, "insets" | "extra" | "style"> {
  style?: StyleProp<ViewStyle>;
}

/**
 * A page that scrolls. In the wide layout, it is a card. In the phone layout, it is directly on the background of the
 * screen.
 */
export const PageCard = observer(function PageCard({ style, children, ...others }: PageCardProps) {
  const isWide = useIsDimensions("lg");
  return (
    <SafeAreaScrollView
      insets={SafeAreaInset.BOTTOM}
      extra={{ bottom: isWide ? 0 : EXTRA_BOTTOM_OFFSET }}
      {...others}
    >
      <Card style={style}>{children}</Card>
    </SafeAreaScrollView>
  );
});

const Card = variance(View)(({ palette, mediaQuery, bar }) => ({
  root: {
    flexGrow: 1,
    gap: 20,
    padding: 15,
    // The phone layout needs no padding here, because the scroll view already leaves space at the bottom.
    paddingBottom: 0,
    ...mediaQuery<ViewStyle>({
      [LG_BREAKPOINT]: { ...bar(10), padding: 30, paddingBottom: 30, backgroundColor: palette.background },
    }),
  },
}));
