/*
 * Shows two introductory slides side by side in a horizontal scroll view, with a page indicator
 * below them. The scroll position decides which slide counts as current: scroll events set the
 * index, and the indicator displays it. A press on the indicator only scrolls, and the index
 * follows from the resulting events. The paging hook gets the same ref, so the turns it makes in a
 * browser take the same path.
 */
import { ScrollView, sized, useSize, useTheme } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import { ExchangeSvg, TovrinWalletLogoDarkSvg, TovrinWalletLogoSvg } from "ui/images";
import { Pagination } from "./Pagination";
import { Slide } from "./Slide";
import { useWheelAndKeyPaging } from "./useWheelAndKeyPaging";

/**
 * Created once, outside the component, so that the icon keeps its identity between renders.
 */
const LightLogo = sized(TovrinWalletLogoDarkSvg, 110, 104);
const DarkLogo = sized(TovrinWalletLogoSvg, 110, 104);

/** Introduces the app to new users. */
export const WelcomeSlider = observer(function WelcomeSlider() {
  const strings = useStrings();
  const { select } = useTheme();
  const { window } = useRoot().windowDimensionsState;
  const [size, onLayout] = useSize();
  // Until the slider has been measured, use the width of the window. On a phone, this is already the right width.
  const pageWidth = size.width || window.width;
  const scroller = useRef<ScrollView>(null);
  // Set only by onScroll. With pages 400 wide, an offset of 190 rounds to 0 and one of 210 to 1,
  // so the indicator changes halfway between two slides.
  const [currentIndex, setCurrentIndex] = useState(0);
  useWheelAndKeyPaging(scroller);

  // The titles also serve as React keys, so they must differ from each other in each language.
  const slides = [
    {
      Icon: select(LightLogo, DarkLogo),
      title: strings["welcomeSlider.slide1.title"],
      description: strings["welcomeSlider.slide1.description"],
    },
    {
      Icon: ExchangeSvg,
      title: strings["welcomeSlider.slide2.title"],
      description: strings["welcomeSlider.slide2.description"],
    },
  ];
  return (
    <>
      <ScrollView
        // Sets the HTML attribute `data-app-list` in browsers. React Native's types don't include `dataSet`.
        {...{ dataSet: { appList: "root-horizontal" } }}
        ref={scroller}
        horizontal
        pagingEnabled
        decelerationRate="fast"
        snapToAlignment="center"
        showsHorizontalScrollIndicator={false}
        overScrollMode="never"
        scrollEventThrottle={16}
        onLayout={onLayout}
        onScroll={({ nativeEvent }) => setCurrentIndex(Math.round(nativeEvent.contentOffset.x / pageWidth))}
      >
        {slides.map((slide) => (
          <Slide key={slide.title} {...slide} style={{ width: pageWidth }} />
        ))}
      </ScrollView>
      <Pagination
        totalItems={slides.length}
        currentSlideIndex={currentIndex}
        onPress={(index) => scroller.current?.scrollTo({ x: index * pageWidth })}
      />
    </>
  );
});
