import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ImageBrowser } from '#/core/host/ImageBrowser';
import type { SupplementNeed } from '#/features/inquiries/supplementRecords';
import { TextColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import { Text } from '#/ui/text/Text';

/** What the decoders say about a part, with the first of their pictures. */
export const DecoderRemark = ({ resolveResult: { remark = '', dataResources = [] } = {} }: SupplementNeed) => {
  const pictures = dataResources.map(({ objectInfo }) => objectInfo);
  if (!remark && pictures.length === 0) return null;
  return (
    <View style={styles.row}>
      {pictures.length > 0 ? (
        <Touchable
          accessibilityLabel="译码备注图片"
          hitSlop={touchReach(PICTURE, PICTURE)}
          onPress={() => ImageBrowser.showImages(pictures, 0)}
        >
          <Image source={{ uri: pictures[0] }} style={styles.picture} />
          {pictures.length > 1 ? (
            <View style={[styles.picture, styles.more]}>
              <Text style={styles.count}>{`+${pictures.length}`}</Text>
            </View>
          ) : null}
        </Touchable>
      ) : null}
      <Text style={styles.remark}>{`译码备注：${remark}`}</Text>
    </View>
  );
};

const PICTURE = getRealSize(56);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(16) },
  picture: { width: PICTURE, height: PICTURE, borderRadius: getRealSize(8) },
  more: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  count: { fontSize: getRealSize(24), color: TextColor.WHITE_TEXT },
  remark: { flex: 1, fontSize: getRealSize(26), lineHeight: getRealSize(38), color: TextColor.YELLOW },
});
