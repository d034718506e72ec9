import { RefreshControl, variance } from "common/views";
import { useStrings } from "core";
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
  refreshing?: boolean;
}

/** Reloads a list when the user pulls it down. Pass it to the list as its `refreshControl`. */
export const CommonRefreshControl = observer(function CommonRefreshControl({
  getIsRefreshing,
  ...others
}: Props) {
  const strings = useStrings();
  return (
    <StyledRefreshControl
      enabled
      title={strings["refreshControl.title"]}
      refreshing={getIsRefreshing()}
      {...others}
    />
  );
});
