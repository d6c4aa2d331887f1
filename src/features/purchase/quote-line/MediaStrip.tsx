import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { MediaBrowser } from '#/core/host/MediaBrowser';
import type { MediaItem } from '#/core/host/modules';
import { TextColor, ViewColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';

/** The last one stands for all that follow. */
const SHOWN = 7;

/** Small pictures of a part; a press on one shows it large, and the others after it. */
export const MediaStrip = ({ media }: { media: MediaItem[] }) => (
  <View style={styles.row}>
    {media.slice(0, SHOWN).map(({ type, url, thumbUrl }, index) => (
      <Touchable
        // biome-ignore lint/suspicious/noArrayIndexKey: one picture can stand here twice
        key={index}
        aria-label={type === 'video' ? '视频' : '图片'}
        onPress={() => MediaBrowser.showMedia({ index, mediaData: media })}
        style={styles.picture}
      >
        <Image source={{ uri: (type === 'video' && thumbUrl) || url }} style={styles.picture} />
        {type === 'video' ? <Image source={CommonImage.videoPlayIcon} style={styles.play} /> : null}
        {type === '3dimage' ? <Text style={styles.kind}>3D</Text> : null}
        {index === SHOWN - 1 ? (
          <View style={styles.cover}>
            <Text style={styles.more}>更多</Text>
            <Text style={styles.more}>共{media.length}张</Text>
          </View>
        ) : null}
      </Touchable>
    ))}
  </View>
);

const SIDE = getRealSize(72);
const ICON = getRealSize(32);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: getRealSize(12), marginTop: getRealSize(12) },
  picture: {
    width: SIDE,
    height: SIDE,
    borderRadius: getRealSize(6),
    backgroundColor: ViewColor.DEFAULT_BACKGROUND,
    overflow: 'hidden',
  },
  play: { position: 'absolute', top: (SIDE - ICON) / 2, left: (SIDE - ICON) / 2, width: ICON, height: ICON },
  kind: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    fontSize: getRealSize(18),
    lineHeight: getRealSize(24),
    textAlign: 'center',
    color: TextColor.TITLE_WHITE,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  more: { fontSize: getRealSize(18), lineHeight: getRealSize(24), color: TextColor.TITLE_WHITE },
});
