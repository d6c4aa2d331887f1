/*
 * Lays out the pictures of a case as tiles, with a tile for adding in front while there is room.
 * The list belongs to the owner: useImageUploads adds, retries and removes, and reports through
 * onImagesChange. The status of a picture decides what a tap does, as a failed one is sent again
 * and any other is opened.
 */
import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { CaseMediaView, showMedia } from '#/features/accident/MediaThumbnails';
import { TextColor, ViewColor } from '#/theme/palette';
import { CommonImage, InquiryImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import { UploadCover } from '#/ui/pictures/UploadCover';
import { Text } from '#/ui/text/Text';
import type { CaseImage } from './caseImages';
import { type ImageChange, useImageUploads } from './useImageUploads';

type Props = {
  /** All of them, also those that are not uploaded. */
  images: CaseImage[];
  /**
   * Takes a function from the current list to the next, not a finished list, so changes from
   * several uploads can follow each other without undoing one another.
   */
  onImagesChange: ImageChange;
  /**
   * Failed and unfinished uploads count too. With 7 of 9 pictures, add is told that 2 more fit,
   * and at 9 the adding tile is gone.
   */
  maxImages?: number;
  /** What they are uploaded for. */
  configType?: string;
};

/** Where pictures and videos of a damage are taken, looked at and deleted. */
export const ImageUploader = ({ images, onImagesChange, maxImages = 9, configType = 'inquiry' }: Props) => {
  const { add, retry, remove } = useImageUploads(configType, onImagesChange);
  // The key is the id of a picture and not its index, so a tile keeps its identity when one before
  // it is deleted. The delete button is a sibling of the tile, laid over its corner, so pressing
  // it doesn't open the picture as well.
  return (
    <View testID="images" style={styles.grid}>
      {images.length < maxImages ? (
        <Touchable onPress={() => add(maxImages - images.length)} style={[styles.tile, styles.add]}>
          <Image source={InquiryImage.supplementCamera} style={styles.camera} />
          <Text style={styles.addText}>图片/视频</Text>
        </Touchable>
      ) : null}
      {images.map((image, index) => (
        <View key={image.id}>
          <Touchable
            aria-label={`第${index + 1}张`}
            onPress={() => (image.status === 'fail' ? retry(image) : showMedia(images, index))}
            style={styles.tile}
          >
            <CaseMediaView media={image} />
            <UploadCover activity={image.status} />
          </Touchable>
          <Touchable
            aria-label={`删除第${index + 1}张`}
            hitSlop={touchReach(DELETE, DELETE)}
            onPress={() => remove(image)}
            style={styles.delete}
          >
            <Image source={CommonImage.imageDeleteIcon} style={styles.deleteIcon} />
          </Touchable>
        </View>
      ))}
    </View>
  );
};

/**
 * Four tiles and their three gaps take 4 × 150 + 3 × 16 = 648 units before scaling, so a larger
 * tile or gap can push the fourth to the next row.
 */
const TILE = getRealSize(150);
const DELETE = getRealSize(36);

const styles = StyleSheet.create({
  // Four fit side by side.
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: getRealSize(16), marginTop: getRealSize(20) },
  tile: { width: TILE, height: TILE, borderRadius: getRealSize(8), overflow: 'hidden' },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: getRealSize(8),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: ViewColor.COLOR_DCDEE0,
  },
  camera: { width: getRealSize(48), height: getRealSize(48) },
  addText: { fontSize: getRealSize(22), color: TextColor.COLOR_969799 },
  delete: { position: 'absolute', top: 0, right: 0 },
  deleteIcon: { width: DELETE, height: DELETE },
});
