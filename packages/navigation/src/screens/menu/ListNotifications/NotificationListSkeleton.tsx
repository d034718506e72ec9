/*
 * Draws grey rows in the shape of notifications. It shares `Row` and `RowTop` with the real items,
 * so both keep the same outer layout.
 */
import { ScrollView } from "common/views";
import { Fragment } from "react";
import { View } from "react-native";
import { BaseSkeleton, FullSeparator } from "ui";
import { Row, RowTop } from "./notificationRowLayout";

/** A placeholder for the notifications until they have been loaded. */
export function NotificationListSkeleton({ itemsCount = 8 }: { itemsCount?: number }) {
  // The index is good enough as a key, because the rows are identical and never reordered. The
  // widest bar is 300, but shrinks with a narrow row.
  return (
    <ScrollView overScrollMode="never">
      {Array.from({ length: itemsCount }, (_, index) => (
        <Fragment key={index}>
          <Row>
            <RowTop>
              <View style={{ flex: 1, gap: 10 }}>
                <BaseSkeleton width={115} />
                <BaseSkeleton width={160} />
              </View>
              <BaseSkeleton width={40} height={40} isRounded />
            </RowTop>
            <BaseSkeleton width={300} style={{ maxWidth: "100%" }} />
          </Row>
          <FullSeparator />
        </Fragment>
      ))}
    </ScrollView>
  );
}
