import { View, type ViewProps, type ViewStyle } from 'react-native';

type Props = ViewProps & {
  /** Two or more colours, spread evenly. */
  colors: readonly string[];
  /** Where it runs to, in degrees as the clock goes: 90 is to the right, 180 is down. */
  angle?: number;
};

/** The phone and the browser know the same picture under two names. */
const gradientStyle = (colors: readonly string[], angle: number): ViewStyle => {
  const picture = `linear-gradient(${angle}deg, ${colors.join(', ')})`;
  return { experimental_backgroundImage: picture, backgroundImage: picture } as ViewStyle;
};

/** A view filled with colours that run into one another. */
export const Gradient = ({ colors, angle = 90, style, ...props }: Props) => (
  <View {...props} style={[gradientStyle(colors, angle), style]} />
);
