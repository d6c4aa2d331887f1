import { createElement } from 'react';
import { View, type ViewProps } from 'react-native';

type Props = { source: { uri: string }; poster?: { source: { uri: string } }; style?: ViewProps['style'] };

/** The preview's video, in place of the package that hosts link. It stands still: pages show no more of one. */
const Video = ({ source, poster, style }: Props) => (
  <View style={style}>
    {createElement('video', {
      src: source.uri,
      poster: poster?.source.uri,
      muted: true,
      style: { width: '100%', height: '100%', objectFit: 'cover' },
    })}
  </View>
);

// biome-ignore lint/style/noDefaultExport: as the package gives it
export default Video;
