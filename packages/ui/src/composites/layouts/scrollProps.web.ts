export const scrollProps = {
  // Browsers scroll even while the page is busy, and lay out and paint everything again for each new row. Rendering
  // many rows at once, but rarely, takes the least time. Five screens in each direction are enough for the fastest
  // scrolling.
  maxToRenderPerBatch: 25,
  windowSize: 11,
  // Browsers keep the visible content in place when something is added above it. If the rows haven't been rendered in
  // time, only the footer is visible. Each new page of rows would then move the user down together with the footer,
  // which loads the next page, and so on until the end of the list.
  ListFooterComponentStyle: { overflowAnchor: "none" },
};
