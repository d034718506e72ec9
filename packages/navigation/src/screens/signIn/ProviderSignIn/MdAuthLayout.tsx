import { ScrollView, variance } from "common/views";
import { observer } from "mobx-react-lite";
import type { ComponentType } from "react";
import { Text, View } from "react-native";
import { CenteredCardLayout, Heading, SafeAreaInset, SafeAreaLayout } from "ui";
import { MdAuthButton } from "./MdAuthButton";
import type { OAuthVariant } from "./OAuthVariant";
import type { AuthKind } from "./ProviderButtons";

interface Props {
  appVersion: string;
  Icon: ComponentType;
  title: string;
  description: string;
  authKind: AuthKind;
  onButtonPress: (variant: OAuthVariant) => void;
  onBackPress: () => void;
}

/** The page of a wide window that takes the place of the phone's sheet of providers. */
export const MdAuthLayout = observer(function MdAuthLayout({
  appVersion,
  Icon,
  title,
  description,
  authKind,
  onButtonPress,
  onBackPress,
}: Props) {
  return (
    <CenteredCardLayout appVersion={appVersion} onBackPress={onBackPress}>
      <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <Middle>
          <Icon />
          <Title>{title}</Title>
          <Description>{description}</Description>
        </Middle>
      </ScrollView>
      <Bottom insets={SafeAreaInset.BOTTOM}>
        <MdAuthButton authKind={authKind} onPress={onButtonPress} />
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
