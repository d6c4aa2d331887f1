import { omitBy } from 'es-toolkit/object/omitBy';
import { pickBy } from 'es-toolkit/object/pickBy';
import { useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { PictureType, type QualityLevel } from '#/core/constants/enumerations';
import { getRealSize } from '#/core/device/size';
import { ImageBrowser } from '#/core/host/ImageBrowser';
import { TextColor, ViewColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import { Text } from '#/ui/text/Text';
import { UploadCover } from './UploadCover';
import { usePictureUpload } from './usePictureUpload';

type Props = {
  /** A local address before the upload, the picture's own after it. */
  imageSource?: string | undefined;
  /** "success" means uploaded already. */
  status?: string | undefined;
  readOnly?: boolean;
  deleteAble?: boolean;
  deleteImageSource?: ImageSourcePropType;
  deleteCb?: (index: number) => void;
  /** The caller puts the address into `imageSource`, and "success" into `status`. */
  uploadCb?: (address: string, index: number) => void;
  uploadKeyWord?: string;
  /** The picture's place in the caller's list, and in the viewer. */
  index?: number;
  /** What the viewer shows. */
  images?: string[];
  /** What the picture is of: a `PictureType`, or a kind without a label. */
  type?: string | undefined;
  imageStyle?: StyleProp<ImageStyle>;
  viewStyle?: StyleProp<ViewStyle>;
  deleteIconStyle?: StyleProp<ImageStyle>;
  imageAccessibilityLabel?: string;
  delectImgAccessibilityLabel?: string;
  /** Screens say these two of all their pictures; a tile is the same either way. */
  OCRAble?: boolean;
  qualityLevel?: keyof typeof QualityLevel;
};

const labels: Partial<Record<string, string>> = {
  [PictureType.OLD_PART_PICTURE]: '旧件图',
  [PictureType.PART_NUM_PICTURE]: '零件号',
};
const kindsWithoutLabel = ['', 'PART_NUM_DESCRIPTION'];

const isMargin = (_value: unknown, name: string) => name.startsWith('margin');

/** A picture that uploads itself. In a list each needs a key of its own, never its index. */
export const UploadPartPicComponent = ({
  imageSource = '',
  status,
  readOnly = false,
  deleteAble = true,
  deleteImageSource = CommonImage.redClose,
  deleteCb,
  uploadCb,
  uploadKeyWord = 'inquiry',
  index = 0,
  images = [],
  type,
  imageStyle,
  viewStyle,
  deleteIconStyle,
  imageAccessibilityLabel = '图片',
  delectImgAccessibilityLabel = '删除图片',
}: Props) => {
  const { activity, address, upload } = usePictureUpload({
    source: imageSource,
    purpose: uploadKeyWord,
    isDue: !readOnly && status !== 'success',
    onUploaded: (uploaded) => uploadCb?.(uploaded, index),
  });
  // Stays under the uploaded picture while that one loads.
  const [picked] = useState(imageSource);
  const shown = imageSource || address;
  // What lies over the picture must not lie over the margin that callers give it.
  const given = StyleSheet.flatten(imageStyle as StyleProp<ViewStyle>) ?? {};

  const press = () => {
    if (activity === 'fail') upload();
    else if (activity !== 'uploading' && images.length > 0) ImageBrowser.showImages(images, index);
  };

  return (
    <View style={[styles.tile, pickBy(given, isMargin), viewStyle]}>
      <Touchable
        accessibilityLabel={imageAccessibilityLabel}
        activeOpacity={0.8}
        onPress={press}
        style={[styles.picture, omitBy(given, isMargin)]}
      >
        {activity === 'success' ? (
          <Image source={{ uri: picked }} resizeMode="cover" style={StyleSheet.absoluteFill} />
        ) : null}
        {shown ? <Image source={{ uri: shown }} resizeMode="cover" style={StyleSheet.absoluteFill} /> : null}
        <UploadCover activity={activity} />
        {shown && (activity === '' || activity === 'success') && !kindsWithoutLabel.includes(type ?? 'other') ? (
          <View style={styles.label}>
            <Text style={styles.labelText}>{labels[type ?? '']}</Text>
          </View>
        ) : null}
      </Touchable>
      {shown && deleteAble && !readOnly ? (
        <Touchable
          accessibilityLabel={delectImgAccessibilityLabel}
          hitSlop={touchReach(DELETE_SIZE, DELETE_SIZE)}
          onPress={() => deleteCb?.(index)}
          style={styles.delete}
        >
          <Image source={deleteImageSource} resizeMode="contain" style={[styles.deleteIcon, deleteIconStyle]} />
        </Touchable>
      ) : null}
    </View>
  );
};

const DELETE_SIZE = getRealSize(32);

const styles = StyleSheet.create({
  tile: { alignSelf: 'flex-start' },
  picture: { width: getRealSize(310), height: getRealSize(210), overflow: 'hidden' },
  label: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: getRealSize(28),
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomLeftRadius: getRealSize(8),
    borderBottomRightRadius: getRealSize(8),
    backgroundColor: ViewColor.MODAL_VIEW_OVER,
  },
  labelText: { fontSize: getRealSize(20), color: TextColor.TITLE_WHITE },
  delete: { position: 'absolute', top: -getRealSize(16), right: -getRealSize(16) },
  deleteIcon: { width: DELETE_SIZE, height: DELETE_SIZE },
});
