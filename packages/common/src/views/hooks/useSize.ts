import { useCallback, useState } from "react";
import type { LayoutChangeEvent } from "react-native";
import type { Size } from "../../window";

/** Returns the size of the view that receives `onLayout`. It is zero before the first layout. */
export function useSize(): [size: Size, onLayout: (event: LayoutChangeEvent) => void] {
  const [size, setSize] = useState<Size>({ width: 0, height: 0 });
  const onLayout = useCallback(({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const { width, height } = layout;
    setSize((latest) => (latest.width === width && latest.height === height ? latest : { width, height }));
  }, []);
  return [size, onLayout];
}
