import { Image, StyleSheet, View } from 'react-native';
import { AutoTest } from '#/core/constants/AutoTest';
import { getRealSize } from '#/core/device/size';
import { Logger } from '#/core/host/Logger';
import { MediaBrowser } from '#/core/host/MediaBrowser';
import { TextColor, ViewColor } from '#/theme/palette';
import { CommonImage, InquiryImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { useVisible } from '#/ui/dialogs/useVisible';
import { ZuAlertTinted } from '#/ui/dialogs/ZuAlertTinted';
import { UploadPartPicComponent } from '#/ui/pictures/UploadPartPicComponent';
import { Text } from '#/ui/text/Text';
import {
  addPictures,
  type Change,
  type EnteredNeed,
  finishUpload,
  MAX_PICTURES,
  nameOf,
  picturesIn,
  removePicture,
} from './entries';

type Props = {
  need: EnteredNeed;
  /** The decoders asked about this part. */
  isNeed: boolean;
  /** The card's place on the page. */
  index: number;
  /** What the user does; a part that is being decoded refuses it. */
  onEdit: (edit: () => void) => void;
  onChange: (change: Change) => void;
};

const { ids } = AutoTest;

const kinds = [
  { kind: 'OLD_PART_PICTURE', text: '上传旧件图', id: ids.inquiry_complementGraphOldMap_btn },
  { kind: 'PART_NUM_PICTURE', text: '上传零件号图', id: ids.inquiry_complementGraphPartNumber_btn },
] as const;

/** The addresses of the pictures that the user takes from the album, if any. */
const pickPictures = async (count: number) => {
  try {
    return ((await MediaBrowser.startCamera(false, count, 0)) ?? []).map(({ uri }) => uri);
  } catch (refusal) {
    Logger.info('没有选择图片', refusal);
    return [];
  }
};

/** The pictures of a part, and the buttons that add some. */
export const PictureUploads = ({ need, isNeed, index, onEdit, onChange }: Props) => {
  const pictures = picturesIn(need);
  const left = Math.max(0, MAX_PICTURES - pictures.length);
  const addresses = pictures.map(({ resourceValue }) => resourceValue);
  const [isFull, full] = useVisible();

  const add = async (kind: (typeof kinds)[number]['kind']) => {
    if (left === 0) {
      full.show();
      return;
    }
    const uris = await pickPictures(left);
    if (uris.length > 0) onChange(addPictures(kind, uris));
  };

  return (
    <View style={styles.container}>
      <View style={styles.buttons}>
        {kinds.map(({ kind, text, id }) => (
          <Touchable
            key={kind}
            accessibilityLabel={`${id}_${index}`}
            style={styles.button}
            onPress={() => onEdit(() => add(kind))}
          >
            <Image source={InquiryImage.supplementCamera} style={styles.camera} />
            <Text style={styles.buttonText}>
              {isNeed && (need.requireType === kind || need.requireType === 'ALL') ? (
                <Text style={styles.required}>*</Text>
              ) : null}
              {text}
            </Text>
          </Touchable>
        ))}
      </View>
      <Text style={styles.count}>{`配件备注图片限9张，已上传${pictures.length}张，剩余可添加${left}张`}</Text>
      {pictures.length > 0 ? (
        <View style={styles.pictures}>
          {pictures.map(({ key, resourceName, resourceValue, status }, position) => (
            <UploadPartPicComponent
              key={key}
              imageSource={resourceValue}
              status={status}
              type={resourceName}
              index={position}
              images={addresses}
              imageStyle={styles.picture}
              deleteImageSource={CommonImage.blackClose}
              deleteIconStyle={styles.delete}
              uploadCb={(address) => onChange(finishUpload(key, address))}
              deleteCb={() => onEdit(() => onChange(removePicture(key)))}
              imageAccessibilityLabel={`${ids.inquiry_complementGraphPicture_image}_${index}`}
              delectImgAccessibilityLabel={`${ids.inquiry_complementGraphPictureDelete_btn}_${index}`}
            />
          ))}
        </View>
      ) : null}
      <ZuAlertTinted
        visible={isFull}
        hideModal={full.hide}
        content={`配件${nameOf(need)}备注图片数量已达上限，无法继续添加了呦~`}
        buttonText="知道了"
      />
    </View>
  );
};

const styles = StyleSheet.create({
  container: { gap: getRealSize(16) },
  buttons: { flexDirection: 'row', gap: getRealSize(20) },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: getRealSize(12),
    height: getRealSize(88),
    borderRadius: getRealSize(12),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: ViewColor.COLOR_C8C9CC,
    backgroundColor: ViewColor.ZU_INPUT_BACKGROUND,
  },
  camera: { width: getRealSize(40), height: getRealSize(40) },
  buttonText: { fontSize: getRealSize(26), color: TextColor.MAIN_TEXT },
  required: { color: TextColor.RAD_TEXT },
  count: { fontSize: getRealSize(24), color: TextColor.REMARK_TEXT_LIGHT },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', columnGap: getRealSize(6), rowGap: getRealSize(12) },
  picture: { width: getRealSize(126), height: getRealSize(126), borderRadius: getRealSize(8) },
  // Dark pictures would swallow it.
  delete: { borderRadius: getRealSize(16), backgroundColor: ViewColor.ZU_WHITE },
});
