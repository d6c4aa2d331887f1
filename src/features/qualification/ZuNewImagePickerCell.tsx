import { ActivityIndicator, Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ImageBrowser } from '#/core/host/ImageBrowser';
import { TextColor, ViewColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import { IconFont } from '#/ui/pictures/IconFont';
import { Text } from '#/ui/text/Text';

export type UploadStatus = 'uploading' | 'success' | 'fail';

type Props = {
  style?: StyleProp<ViewStyle>;
  /** The picture; without one the cell asks for it. */
  uri?: string;
  /** Where the host finds it, once the store has it. */
  storedUri?: string;
  uploadStatus: UploadStatus;
  deletable?: boolean;
  addable?: boolean;
  onAdd?: () => void;
  onDelete?: () => void;
  onTap?: (uri: string) => void;
};

/** The store gives the picture as it was sent to whoever asks for it so; a picture on the phone has no such address. */
const asSent = (uri: string) => (/^https?:/.test(uri) ? `${uri}${uri.includes('?') ? '&' : '?'}velkorigin=1` : uri);

const UploadState = ({ uploadStatus }: Pick<Props, 'uploadStatus'>) => {
  if (uploadStatus === 'success') return null;
  return (
    <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.state]}>
      {uploadStatus === 'uploading' ? (
        <ActivityIndicator color={TextColor.TITLE_WHITE} />
      ) : (
        <IconFont name="attention" size={getRealSize(40)} color={TextColor.TITLE_WHITE} />
      )}
      <Text style={styles.stateText}>{uploadStatus === 'uploading' ? '上传中' : '上传失败'}</Text>
    </View>
  );
};

/** One picture of a certification, or the place for it. */
export const ZuNewImagePickerCell = ({
  style,
  uri = '',
  storedUri = uri,
  uploadStatus,
  deletable = true,
  addable = true,
  onAdd,
  onDelete,
  onTap,
}: Props) => {
  const look = () => {
    onTap?.(uri);
    ImageBrowser.showImages([asSent(storedUri)], 0);
  };
  if (!uri && !addable) return <Image source={CommonImage.chooseImage} style={[styles.cell, style as object]} />;
  if (!uri) {
    return (
      <Touchable aria-label="添加照片" onPress={onAdd} style={[styles.cell, styles.empty, style]}>
        <IconFont name="cross" size={getRealSize(80)} color={TextColor.COLOR_C8C9CC} />
      </Touchable>
    );
  }
  return (
    <View style={[styles.cell, style]}>
      <Touchable aria-label="查看照片" onPress={look} style={styles.picture}>
        <Image source={{ uri }} resizeMode="cover" style={StyleSheet.absoluteFill} />
      </Touchable>
      <UploadState uploadStatus={uploadStatus} />
      {deletable ? (
        <Touchable aria-label="删除照片" hitSlop={touchReach(MARK, MARK)} onPress={onDelete} style={styles.delete}>
          <Image source={CommonImage.redClose} style={styles.deleteIcon} />
        </Touchable>
      ) : null}
    </View>
  );
};

const MARK = getRealSize(30);
const ROUNDING = getRealSize(10);

const styles = StyleSheet.create({
  cell: { width: getRealSize(225), height: getRealSize(175) },
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: ViewColor.COLOR_C8C9CC,
    borderRadius: ROUNDING,
  },
  picture: { flex: 1, borderRadius: ROUNDING, overflow: 'hidden', backgroundColor: ViewColor.DEFAULT_BACKGROUND },
  state: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: getRealSize(8),
    borderRadius: ROUNDING,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  stateText: { fontSize: getRealSize(24), color: TextColor.TITLE_WHITE },
  delete: { position: 'absolute', top: -MARK / 2, right: -MARK / 2 },
  deleteIcon: { width: MARK, height: MARK },
});
