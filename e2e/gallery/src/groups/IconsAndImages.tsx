/*
 * Shows all icons or all images in a grid, each with the name of its export below. The namespace
 * imports serve as the lists, so a new export appears by itself, but it has to be a component that
 * renders without props.
 */
import { useTheme } from "common/views";
import type { ComponentType } from "react";
import { Text, View } from "react-native";
import * as icons from "ui/icons";
import * as images from "ui/images";

/**
 * Tiles have a fixed width and a minimum height, so small drawings still line up.
 */
function Drawings({ drawings }: { drawings: Record<string, ComponentType> }) {
  const { palette } = useTheme();
  return (
    <View style={{ flexDirection: "row", flexWrap: "wrap", gap: 10 }}>
      {Object.entries(drawings).map(([name, Drawing]) => (
        <View key={name} style={{ width: 150, alignItems: "center", gap: 5, padding: 10 }}>
          <View style={{ width: "100%", minHeight: 40, alignItems: "center", justifyContent: "center" }}>
            <Drawing />
          </View>
          <Text style={{ fontSize: 9, textAlign: "center", color: palette.textAdditional2 }}>{name}</Text>
        </View>
      ))}
    </View>
  );
}

export function Icons() {
  return <Drawings drawings={icons} />;
}

export function Images() {
  return <Drawings drawings={images} />;
}
