/*
 * Renders a text link that opens the host's media browser with the whole list, and renders nothing
 * for an empty one. The records are converted on the press, not while drawing.
 */
import { StyleSheet } from 'react-native';
import { MediaBrowser } from '#/core/host/MediaBrowser';
import type { ImageAndDescInfo } from '#/features/order-services/settle/settleService';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

/**
 * Just PICTURE makes an image; a record with another or no `resourceType` is handed on as a video.
 */
const toMedia = ({ resourceType, resourceValue = '', photoDescription = '' }: ImageAndDescInfo) => ({
  type: resourceType === 'PICTURE' ? ('image' as const) : ('video' as const),
  url: resourceValue,
  thumbUrl: photoDescription,
});

/** Inside a text, the way to the seller's pictures and videos of a part. */
export const InquiryPictrue = ({ imageAndDescInfos }: { imageAndDescInfos: ImageAndDescInfo[] }) =>
  imageAndDescInfos.length > 0 ? (
    <Text
      accessibilityRole="link"
      onPress={() => MediaBrowser.showMedia({ mediaData: imageAndDescInfos.map(toMedia) })}
      style={styles.link}
    >
      查看图片
    </Text>
  ) : null;

const styles = StyleSheet.create({ link: { color: TextColor.TEXT_CLICK, textDecorationLine: 'underline' } });
