/*
 * Draws a row of five stars and reports the pressed one through `onChange`; the highlight follows
 * the `rating` passed in.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { StarSvg } from "ui/icons";

/**
 * The numbers serve as the rating, the key and the label, such as "4/5".
 */
const STARS = [1, 2, 3, 4, 5];

interface Props {
  rating?: number;
  onChange: (rating: number) => void;
}

/** All stars are highlighted until the user chooses a rating. */
export const RateModalStars = observer(function RateModalStars({ rating, onChange }: Props) {
  // With a rating of 3, stars 4 and 5 get the muted colour, and only star 3 is marked as selected
  // for screen readers.
  const { palette } = useTheme();
  return (
    <Row>
      {STARS.map((star) => (
        <TouchableOpacity
          key={star}
          testID={`rate-${star}`}
          accessibilityLabel={`${star}/${STARS.length}`}
          accessibilityState={{ selected: star === rating }}
          onPress={() => onChange(star)}
        >
          <StarSvg
            width={40}
            height={40}
            color={rating !== undefined && star > rating ? palette.additional2 : palette.primary}
          />
        </TouchableOpacity>
      ))}
    </Row>
  );
});

const Row = variance(View)(() => ({ root: { flexDirection: "row", gap: 10 } }));
