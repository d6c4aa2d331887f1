/*
 * Draws the state of an upload: a spinner while it runs, an invitation to retry once it has
 * failed. It handles no press itself; in `UploadPartPicComponent` the `Touchable` around it does.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

/** Lies over a picture until it is uploaded. */
export const UploadCover = ({ activity }: { activity: string }) => {
  if (activity === 'uploading') {
    return (
      <View style={styles.cover}>
        <ActivityIndicator color={TextColor.TITLE_WHITE} />
        <Text style={styles.state}>上传中</Text>
      </View>
    );
  }
  // Other states, such as the empty one before an upload or "success" after it, leave the picture
  // uncovered.
  return activity === 'fail' ? (
    <View style={styles.cover}>
      <Text style={styles.state}>上传失败</Text>
      <Text style={styles.state}>点击重试</Text>
    </View>
  ) : null;
};

const styles = StyleSheet.create({
  cover: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: getRealSize(4),
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  state: { fontSize: getRealSize(24), color: TextColor.TITLE_WHITE },
});
