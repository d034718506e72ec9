/*
 * Shows switches, spinners, skeletons and a modal container in their variants. The variants come
 * from the enums' values, so a new one appears by itself. The only state is whether the switches
 * are on.
 */
import { useState } from "react";
import { View } from "react-native";
import {
  BaseSkeleton,
  ModalContainer,
  SkeletonColor,
  Spinner,
  SpinnerKind,
  SpinnerVariant,
  Switch,
  SwitchVariant,
} from "ui";
import { Sample } from "../Sample";

/**
 * Shared by the switch and spinner samples. The `as const` keeps the literal types that React
 * Native's style props require.
 */
const row = { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 20 } as const;

/**
 * The light spinner stands on a blue box, because it would be hard to see on a light page. The
 * modal container gets a parent of fixed height, which limits the room it has in the sample.
 */
export function Progress() {
  // All enabled switches share this value, so pressing one moves all of them. The handler stores
  // the opposite of what `onChange` passes, which treats that argument as the state before the
  // press: true turns the switches off. The two locked switches don't use this state and keep
  // their positions.
  const [isOn, setOn] = useState(true);
  return (
    <>
      <Sample title="Switch">
        <View style={row}>
          {Object.values(SwitchVariant).map((variant) => (
            <Switch
              key={variant}
              accessibilityLabel={variant}
              variant={variant}
              active={isOn}
              onChange={(value) => setOn(!value)}
            />
          ))}
          <Switch accessibilityLabel="Locked on" active disabled />
          <Switch accessibilityLabel="Locked off" disabled />
        </View>
      </Sample>
      <Sample title="Spinner">
        <View style={row}>
          {Object.values(SpinnerVariant).map((variant) => (
            <Spinner key={variant} size={50} variant={variant} />
          ))}
          <Spinner size={21} />
          <Spinner />
          <View style={{ padding: 10, backgroundColor: "#4285F4" }}>
            <Spinner size={50} kind={SpinnerKind.Light} />
          </View>
        </View>
      </Sample>
      <Sample title="BaseSkeleton">
        <View>
          <BaseSkeleton gap={5} />
          <BaseSkeleton width={200} height={25} gap={5} color={SkeletonColor.Light} />
          <BaseSkeleton width={40} height={40} gap={5} isRounded />
        </View>
      </Sample>
      <Sample title="ModalContainer">
        <View style={{ height: 150 }}>
          <ModalContainer>
            <Spinner size={50} />
          </ModalContainer>
        </View>
      </Sample>
    </>
  );
}
