import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import type { ReactNode } from "react";
import { View, type ViewStyle } from "react-native";

interface Props {
  children: ReactNode;
  isBrown?: boolean;
  smBottom?: boolean;
}

/** The container for the content of a page, such as a currency picker. In the wide layout, it looks like a card. */
export function CurrencySelectionViewContainer({ children, isBrown = false, smBottom = false }: Props) {
  return (
    <Page>
      <Surface isBrown={isBrown} smBottom={smBottom}>
        {children}
      </Surface>
    </Page>
  );
}

const Page = variance(View)(({ palette, mediaQuery }) => ({
  root: {
    flex: 1,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { backgroundColor: palette.uiPrimary, borderRadius: 10 } }),
  },
}));

const Surface = variance(View)(({ palette, mediaQuery, bar }) => ({
  root: {
    flex: 1,
    ...mediaQuery<ViewStyle>({
      [LG_BREAKPOINT]: { ...bar(10), padding: 30, backgroundColor: palette.background },
    }),
  },
  isBrown: { backgroundColor: palette.additional4 },
  smBottom: { paddingBottom: 30 },
}));
