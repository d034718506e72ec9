export const scrollProps = {
  // Render many rows at once, but rarely, because browsers lay out and paint everything again whenever rows are added.
  // Render five screens of rows in each direction, because browsers scroll even while the page is too busy to render
  // more rows.
  maxToRenderPerBatch: 25,
  windowSize: 11,
  // Don't let browsers keep the footer in place when rows are added above it. If the rows haven't been rendered in
  // time, only the footer is visible. Each new page of rows would then move the user down together with the footer,
  // which loads the next page, and so on until the end of the list.
  ListFooterComponentStyle: { overflowAnchor: "none" },
};
