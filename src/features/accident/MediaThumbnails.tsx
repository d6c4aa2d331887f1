import { Image, StyleSheet, View } from 'react-native';
import Video from 'react-native-video';
import { IMediaType } from '#/core/constants/enumerations';
import { getRealSize } from '#/core/device/size';
import { MediaBrowser } from '#/core/host/MediaBrowser';
import { TextColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';

/** A picture by its type "IMAGE", a video by any other. */
export type CaseMedia = { type?: string | undefined; url: string };

/** The store's own still of a video, one second from its start. */
const stillOf = (url: string) => `${url}?x-oss-process=video/snapshot,t_1000,f_jpg,w_0,h_0,m_fast`;

const isPicture = ({ type }: CaseMedia) => type === 'IMAGE';

export const CaseMediaView = ({ media }: { media: CaseMedia }) =>
  isPicture(media) ? (
    <Image source={{ uri: media.url }} resizeMode="cover" style={StyleSheet.absoluteFill} />
  ) : (
    <>
      <Video
        source={{ uri: media.url }}
        poster={{ source: { uri: stillOf(media.url) }, resizeMode: 'cover' }}
        paused
        controls={false}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
      <View style={[StyleSheet.absoluteFill, styles.veil]}>
        <Image source={CommonImage.videoPlayIcon} style={styles.play} />
      </View>
    </>
  );

/** Shows all of them in the host's viewer, one first. */
export const showMedia = (media: CaseMedia[], index: number) =>
  MediaBrowser.showMedia({
    index,
    mediaData: media.map((item) => ({ type: isPicture(item) ? IMediaType.IMAGE : IMediaType.VIDEO, url: item.url })),
  });

const MOST_SHOWN = 5;

/** What was photographed and filmed of a damage; the last place tells how much there is. */
export const MediaThumbnails = ({ media }: { media: CaseMedia[] }) => (
  <View style={styles.row}>
    {media.slice(0, MOST_SHOWN).map((item, index) => (
      <Touchable
        // biome-ignore lint/suspicious/noArrayIndexKey: a file may be there twice
        key={index}
        aria-label={`第${index + 1}张`}
        onPress={() => showMedia(media, index)}
        style={styles.tile}
      >
        <CaseMediaView media={item} />
        {index === MOST_SHOWN - 1 && media.length > MOST_SHOWN ? (
          <View style={[StyleSheet.absoluteFill, styles.more]}>
            <Text style={styles.moreText}>更多</Text>
            <Text style={styles.moreText}>{`共${media.length}张`}</Text>
          </View>
        ) : null}
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: getRealSize(16), marginTop: getRealSize(16) },
  tile: { width: getRealSize(108), height: getRealSize(108), borderRadius: getRealSize(9.5), overflow: 'hidden' },
  veil: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  play: { width: getRealSize(60), height: getRealSize(60) },
  more: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#00000080' },
  moreText: { fontSize: getRealSize(20), color: TextColor.TITLE_WHITE },
});
