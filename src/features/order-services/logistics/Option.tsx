import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { isAndroid } from '#/core/device/platform';
import { getRealSize } from '#/core/device/size';
import { getRegularFontFamily } from '#/theme/fonts';
import { TextColor, ViewColor } from '#/theme/palette';
import { NewOrderImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { ZuFlipPopover } from '#/ui/popovers/ZuFlipPopover';
import { Text } from '#/ui/text/Text';

const bubbles = {
  get RECOMMEND() {
    return NewOrderImage.recommendBubble;
  },
  get WARNING() {
    return NewOrderImage.riskBubble;
  },
};

type Props = {
  name: string;
  active: boolean;
  desc?: string | undefined;
  /** RECOMMEND or WARNING; `hintRemark` says why. */
  hintTag?: string | undefined;
  hintRemark?: string | undefined;
  /** In the left one of two columns. */
  isLeft: boolean;
  accessibilityLabel: string;
  onPress: () => void;
};

/** One way in which goods can travel. */
export const Option = ({
  name,
  active,
  desc,
  hintTag = '',
  hintRemark,
  isLeft,
  accessibilityLabel,
  onPress,
}: Props) => {
  const bubble = Object.hasOwn(bubbles, hintTag) ? bubbles[hintTag as keyof typeof bubbles] : undefined;
  return (
    <View>
      <Touchable
        isPreventDouble={false}
        accessibilityLabel={accessibilityLabel}
        aria-selected={active}
        onPress={onPress}
        style={[styles.pill, active ? styles.active : null]}
      >
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        {desc ? (
          <Text numberOfLines={2} style={styles.desc}>
            {desc}
          </Text>
        ) : null}
      </Touchable>
      {bubble ? (
        <ZuFlipPopover
          style={styles.bubble}
          arrowPlace="right"
          excursionX={getRealSize(isLeft ? 350 : 3)}
          contentView={
            <ScrollView style={styles.remarkBox}>
              {/* Reading closes nothing. */}
              <Touchable activeOpacity={1} accessibilityRole="text" onPress={() => undefined}>
                <Text style={styles.remark}>{hintRemark}</Text>
              </Touchable>
            </ScrollView>
          }
        >
          <Image source={bubble} style={styles.bubblePicture} />
        </ZuFlipPopover>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    width: getRealSize(285),
    minHeight: getRealSize(64),
    paddingHorizontal: getRealSize(20),
    paddingVertical: getRealSize(8),
    borderWidth: getRealSize(2),
    borderColor: '#F4F4F4',
    borderRadius: getRealSize(64),
    backgroundColor: '#F4F4F4',
  },
  active: { borderColor: TextColor.RED_TEXT, backgroundColor: ViewColor.RED_10 },
  name: { fontSize: getRealSize(24), textAlign: 'center', color: TextColor.MAIN_TEXT },
  desc: { fontSize: getRealSize(20), textAlign: 'center', color: TextColor.REMARK_TEXT_DARK },
  bubble: { position: 'absolute', top: -getRealSize(18), left: getRealSize(214) },
  bubblePicture: { width: getRealSize(70), height: getRealSize(36) },
  remarkBox: { width: getRealSize(586), maxHeight: getRealSize(280) },
  remark: {
    padding: getRealSize(24),
    fontFamily: getRegularFontFamily(),
    fontSize: getRealSize(26),
    lineHeight: getRealSize(38),
    textAlign: isAndroid ? 'left' : 'justify',
    color: TextColor.MAIN_TEXT,
  },
});
