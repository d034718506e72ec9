import { LoadingIndicatorStatus } from "common";
import { StyleSheet } from "react-native";
import Animated, { css } from "react-native-reanimated";
import { ModalContainer, Spinner } from "../../controls";
import { FADE_IN, LOADER_DELAY } from "../../theme";

interface Props {
  loadingStatus: LoadingIndicatorStatus;
  /** How long one turn of the spinner takes, in milliseconds. */
  duration?: number;
}

/** Covers its parent during a task that can't be interrupted. Only becomes visible if the task takes a while. */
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
    ...FADE_IN,
    animationDelay: LOADER_DELAY,
    animationFillMode: "backwards",
  },
});
