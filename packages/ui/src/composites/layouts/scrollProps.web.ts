export const scrollProps = {
  // Browsers scroll while the page is busy, and lay out and paint everything anew for each new row: many rows at once,
  // and seldom, take the least of their time. Five screens to either side are enough for the fastest scrolling.
  maxToRenderPerBatch: 25,
  windowSize: 11,
  // They hold on to what is in view. Where the rows are late that is the footer, and each page that comes would take the
  // reader along to the next one, and so on to the end.
  ListFooterComponentStyle: { overflowAnchor: "none" },
};
