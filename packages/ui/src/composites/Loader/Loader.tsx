import { LoadingIndicatorStatus } from "common";
import { ModalContainer, Spinner } from "../../controls";

interface Props {
  loadingStatus: LoadingIndicatorStatus;
  /** Milliseconds of one turn. */
  duration?: number;
}

/** Covers its parent while something runs that can't be interrupted. */
export function Loader({ loadingStatus, duration }: Props) {
  return loadingStatus === LoadingIndicatorStatus.Active ? (
    <ModalContainer>
      <Spinner spinDuration={duration} />
    </ModalContainer>
  ) : null;
}
