/*
 * Builds a whole sign-in page from an icon, two texts and the kind of sign-in. The texts scroll if
 * they don't fit, while the provider buttons stay below them. A press goes straight to the shared
 * sign-in function, so the pages that use this layout supply only content and navigation.
 */
import { ScrollView, variance } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentType } from "react";
import { Text, View } from "react-native";
import { CenteredCardLayout, Heading, SafeAreaInset, SafeAreaLayout } from "ui";
import { AuthKind, ProviderButtons } from "./ProviderButtons";
import { useAuthVariantPress } from "./useAuthVariantPress";
import type { WelcomeNavigationProps } from "./WelcomeNavigationProps";

interface Props extends WelcomeNavigationProps {
  Icon: ComponentType;
  title: string;
  description: string;
  authKind: AuthKind;
}

/** A page with the sign-in providers for wide windows. The phone shows them in a sheet instead. */
export const MdAuthLayout = observer(function MdAuthLayout({
  navigation,
  Icon,
  title,
  description,
  authKind,
}: Props) {
  const { deviceInfo } = useRoot();
  // Comes with its own throttle for Google, so the buttons can pass on repeated presses as they
  // are.
  const signIn = useAuthVariantPress();
  // With pop, the navigator goes back to the Welcome screen that is already in the stack instead
  // of adding another one on top. The growing content container gives Middle the full height to
  // centre in; without it, the icon and the texts would sit at the top.
  return (
    <CenteredCardLayout
      appVersion={deviceInfo.getAppVersionWithBuildNumber()}
      onBackPress={() => navigation.navigate("Welcome", undefined, { pop: true })}
    >
      <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <Middle>
          <Icon />
          <Title>{title}</Title>
          <Description>{description}</Description>
        </Middle>
      </ScrollView>
      <Bottom insets={SafeAreaInset.BOTTOM}>
        <Column>
          <ProviderButtons
            authKind={authKind}
            testIDPrefix={authKind === AuthKind.Login ? "login" : "signin"}
            onPress={signIn}
          />
        </Column>
      </Bottom>
    </CenteredCardLayout>
  );
});

const Middle = variance(View)(() => ({
  root: { flex: 1, gap: 15, alignItems: "center", justifyContent: "center", padding: 15 },
}));

const Title = variance(Heading)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("700"),
    marginTop: 15,
    fontSize: 36,
    lineHeight: 44,
    textAlign: "center",
    color: palette.textMain,
  },
}));

const Description = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    maxWidth: 480,
    fontSize: 18,
    lineHeight: 25,
    textAlign: "center",
    color: palette.textMain,
  },
}));

const Bottom = variance(SafeAreaLayout)(() => ({ root: { paddingHorizontal: 15, paddingBottom: 15 } }));

/**
 * On a card wider than 375, the buttons stop growing and stay centred.
 */
const Column = variance(View)(() => ({
  root: { gap: 10, alignSelf: "center", width: "100%", maxWidth: 375 },
}));
