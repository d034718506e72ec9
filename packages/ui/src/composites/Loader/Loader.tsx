import { LoadingIndicatorStatus } from "common";
import { StyleSheet } from "react-native";
import Animated, { css } from "react-native-reanimated";
import { ModalContainer, Spinner } from "../../controls";
import { APPEARANCE, LOADER_DELAY } from "../../theme";

interface Props {
  loadingStatus: LoadingIndicatorStatus;
  /** Milliseconds of one turn. */
  duration?: number;
}

/** Covers its parent while something runs that can't be interrupted. It is seen where that takes long. */
export function Loader({ loadingStatus, duration }: Props) {
  return loadingStatus === LoadingIndicatorStatus.Active ? (
    <Animated.View style={styles.cover}>
      <ModalContainer>
        <Spinner spinDuration={duration} />
      </ModalContainer>
    </Animated.View>
  ) : null;
}

const styles = css.create({
  cover: {
    ...StyleSheet.absoluteFill,
    ...APPEARANCE,
    animationDelay: LOADER_DELAY,
    animationFillMode: "backwards",
  },
});
