import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { ZuPopover } from '#/ui/popovers/ZuPopover';
import { Text } from '#/ui/text/Text';

type Props = {
  partNum: string;
  replacePartNum: string;
  /** For a part that can't be ordered any more. */
  isMuted?: boolean;
};

/** Says that a part comes in place of another; a press tells which. */
export const ReplacePart = ({ partNum, replacePartNum, isMuted = false }: Props) => {
  const [isOpen, setOpen] = useState(false);
  return (
    <ZuPopover
      arrowPlace="center"
      showCallBack={setOpen}
      contentView={
        <View style={styles.bubble}>
          <Text style={styles.line}>原编号：{partNum}</Text>
          <Text style={styles.line}>替换为：{replacePartNum}</Text>
        </View>
      }
    >
      <View style={[styles.badge, isMuted ? styles.muted : null]}>
        <Text style={[styles.text, isMuted ? styles.mutedText : null]}>替换件</Text>
        <Image
          source={isOpen ? CommonImage.arrowRedTop : CommonImage.arrowRedBottom}
          style={styles.arrow}
          {...(isMuted && { tintColor: TextColor.REMARK_TEXT_LIGHT })}
        />
      </View>
    </ZuPopover>
  );
};

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    height: getRealSize(32),
    paddingHorizontal: getRealSize(6),
    borderWidth: 1,
    borderColor: TextColor.RAD_TEXT,
    borderRadius: getRealSize(4),
  },
  muted: { borderColor: TextColor.REMARK_TEXT_LIGHT },
  text: { fontSize: getRealSize(20), color: TextColor.RAD_TEXT },
  mutedText: { color: TextColor.REMARK_TEXT_LIGHT },
  arrow: { width: getRealSize(16), height: getRealSize(10), marginLeft: getRealSize(4) },
  bubble: { padding: getRealSize(20) },
  line: { fontSize: getRealSize(24), lineHeight: getRealSize(36), color: TextColor.MAIN_TEXT },
});
