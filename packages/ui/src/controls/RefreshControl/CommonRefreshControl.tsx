import { RefreshControl, variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import type { ComponentPropsWithRef } from "react";

export const StyledRefreshControl = variance(RefreshControl)(
  () => ({ root: {} }),
  ({ palette }) => ({
    tintColor: palette.primary,
    titleColor: palette.textSecondary,
    colors: [palette.primary],
    progressBackgroundColor: palette.background,
  }),
);

interface Props extends Omit<ComponentPropsWithRef<typeof StyledRefreshControl>, "refreshing"> {
  getIsRefreshing: () => boolean;
}

/**
 * Lets the user reload a page or a list by pulling it down. Pass it to the scroll view or the list as its
 * `refreshControl`.
 */
export const CommonRefreshControl = observer(function CommonRefreshControl({
  getIsRefreshing,
  onRefresh,
  ...others
}: Props) {
  const { criticalErrorState } = useRoot();
  const strings = useStrings();
  return (
    <StyledRefreshControl
      enabled
      title={strings["refreshControl.title"]}
      refreshing={getIsRefreshing()}
      onRefresh={() => {
        criticalErrorState.forgetSeenErrors();
        onRefresh?.();
      }}
      {...others}
    />
  );
});
