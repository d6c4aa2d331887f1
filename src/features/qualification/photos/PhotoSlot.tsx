/*
 * Draws one picture slot: the cell with the garage's own photo, and beside it a dimmed sample that
 * opens in the image browser. It keeps no state; its owner passes the photo in and hears of adding
 * and deleting.
 */
import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { processImageUrl } from '#/core/format/pictureUrls';
import { ImageBrowser } from '#/core/host/ImageBrowser';
import { AgreementSampleUris, type SlotName } from '#/features/qualification/slots';
import { type UploadStatus, ZuNewImagePickerCell } from '#/features/qualification/ZuNewImagePickerCell';
import { TextColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';

type Props = {
  name: SlotName;
  /**
   * storedUri is built from `key`; when that gives nothing, the cell gets `uri` there too.
   */
  photo: { uri: string; key: string; uploadStatus: UploadStatus };
  /**
   * Gets the slot's name, so one handler can serve all slots.
   */
  onAdd: (name: SlotName) => void;
  onDelete: (name: SlotName) => void;
};

/** The place for one picture, beside a good example of it. */
export const PhotoSlot = ({ name, photo, onAdd, onDelete }: Props) => (
  <View style={styles.row}>
    <ZuNewImagePickerCell
      uri={photo.uri}
      storedUri={processImageUrl(photo.key) || photo.uri}
      uploadStatus={photo.uploadStatus}
      onAdd={() => onAdd(name)}
      onDelete={() => onDelete(name)}
    />
    <Touchable onPress={() => ImageBrowser.showImages([AgreementSampleUris[name]], 0)} style={styles.sample}>
      <Image source={{ uri: AgreementSampleUris[name] }} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, styles.shade]} />
      <Text style={styles.caption}>查看实例</Text>
    </Touchable>
  </View>
);

/**
 * `overflow: 'hidden'` clips the picture and its shade to the rounded corners. The shade is drawn
 * after the picture and before the caption, so it darkens only the picture.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(40), marginTop: getRealSize(24) },
  sample: {
    alignItems: 'center',
    justifyContent: 'center',
    width: getRealSize(210),
    height: getRealSize(160),
    borderRadius: getRealSize(10),
    overflow: 'hidden',
  },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.45)' },
  caption: { fontSize: getRealSize(26), color: TextColor.TITLE_WHITE },
});
