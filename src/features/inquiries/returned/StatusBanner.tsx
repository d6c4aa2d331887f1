/*
 * Draws the coloured banner at the top of an inquiry with its state. Below the state stands either
 * the reason for it or a link to the inquiry that continues this one, never both. The link hands
 * the new inquiry's id to the host's route handler.
 */
import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { InquiryRouteHandler } from '#/core/host/InquiryRouteHandler';
import { mediumFontFamily } from '#/theme/fonts';
import { TextColor, ViewColor } from '#/theme/palette';
import { InquiryImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import { IconFont } from '#/ui/pictures/IconFont';
import { Text } from '#/ui/text/Text';
import type { InquiryHeaderInfo } from './getInquiryDataSource';

/**
 * For other states remarkForStatusChanged is ignored, even if it is filled. The texts are compared
 * with statusDesc as they stand, so a change of wording there has to be made here too.
 */
const withReason = ['已退回', '已关闭'];

/** The inquiry's state and why it came to it, or where it goes on. */
export const StatusBanner = ({ statusDesc, remarkForStatusChanged, newInquiryId, vinRemark }: InquiryHeaderInfo) => {
  // Decides three things at once: the background, the line with the reason, and whether the link
  // may appear. A 已退回 inquiry with a reason and a newInquiryId shows just the reason; if its
  // remark is empty, it shows the link on the other background.
  const reason = withReason.includes(statusDesc) ? remarkForStatusChanged : '';
  return (
    <ImageBackground
      source={reason ? InquiryImage.codedBackground : InquiryImage.codingBackground}
      resizeMode="stretch"
      style={styles.banner}
    >
      <View style={styles.row}>
        {statusDesc === '报价中' ? (
          <Image source={InquiryImage.uncodingIcon} style={styles.icon} />
        ) : (
          <IconFont name="tips" size={getRealSize(36)} color={TextColor.WHITE_TEXT} />
        )}
        <Text style={styles.state}>{statusDesc}</Text>
      </View>
      {reason ? (
        <Text numberOfLines={2} style={styles.text}>
          {`原因：${reason}`}
        </Text>
      ) : null}
      {newInquiryId && !reason ? (
        <View style={styles.row}>
          <Text style={[styles.text, styles.note]}>{`${vinRemark}(新询价单号为：${newInquiryId}）`}</Text>
          <Touchable
            style={styles.link}
            hitSlop={touchReach(getRealSize(48))}
            onPress={() => InquiryRouteHandler.handleInquiryDetailWithQuery({ inquiryId: newInquiryId })}
          >
            <Text style={styles.linkText}>去查看</Text>
          </Touchable>
        </View>
      ) : null}
    </ImageBackground>
  );
};

/**
 * The minimum height matters when the state stands alone: 24 of padding, a line of 50 and 80 below
 * come to 154, short of 220. The larger bottom padding has to exceed the 60 by which
 * InquiryDetailHeader pulls its card up.
 */
const styles = StyleSheet.create({
  banner: {
    gap: getRealSize(12),
    minHeight: getRealSize(220),
    paddingHorizontal: getRealSize(32),
    paddingTop: getRealSize(24),
    // The card with the facts covers its lower edge.
    paddingBottom: getRealSize(80),
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(12) },
  icon: { width: getRealSize(36), height: getRealSize(36) },
  state: {
    fontSize: getRealSize(36),
    lineHeight: getRealSize(50),
    fontFamily: mediumFontFamily,
    color: TextColor.WHITE_TEXT,
  },
  text: { fontSize: getRealSize(26), lineHeight: getRealSize(38), color: TextColor.WHITE_TEXT },
  note: { flex: 1 },
  link: {
    paddingHorizontal: getRealSize(20),
    borderRadius: getRealSize(24),
    borderWidth: 1,
    borderColor: ViewColor.ZU_WHITE,
  },
  linkText: { fontSize: getRealSize(24), lineHeight: getRealSize(44), color: TextColor.WHITE_TEXT },
});
