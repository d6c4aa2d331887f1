import type { Ref } from 'react';
import {
  Image,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { getRealSize } from '#/core/device/size';
import { IconColor, TextColor, ViewColor } from '#/theme/palette';
import { PurchaseImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { TextInput, type TextInputHandle } from '#/ui/fields/TextInput';
import { IconFont } from '#/ui/pictures/IconFont';

type Props = Omit<TextInputProps, 'style'> & {
  style?: StyleProp<ViewStyle>;
  searchStyle?: StyleProp<ViewStyle>;
  textInputStyle?: StyleProp<TextStyle>;
  textInputRef?: Ref<TextInputHandle>;
  /** The clear mark was pressed; without it the text changes to the empty one. */
  onClear?: () => void;
};

/** A white strip with a search field, whose text the caller holds. */
export const SimpleSearchBar = ({
  style,
  searchStyle,
  textInputStyle,
  textInputRef,
  value,
  onClear,
  onChangeText,
  ...input
}: Props) => (
  <View style={[styles.strip, style]}>
    <View style={[styles.field, searchStyle]}>
      <View style={styles.left}>
        {value ? null : <Image source={PurchaseImage.PurchaseImageSearch} fadeDuration={0} style={styles.picture} />}
      </View>
      <TextInput
        autoCorrect={false}
        underlineColorAndroid="transparent"
        placeholderTextColor={TextColor.GRAY_BBB}
        {...input}
        ref={textInputRef}
        value={value}
        onChangeText={onChangeText}
        style={[styles.input, textInputStyle]}
      />
      <View style={styles.right}>
        {value ? (
          <Touchable
            isPreventDouble={false}
            accessibilityLabel="清空"
            activeOpacity={1}
            hitSlop={10}
            onPress={() => (onClear ? onClear() : onChangeText?.(''))}
          >
            <IconFont name="delete" size={getRealSize(36)} color={IconColor.ICON_CLEAR} />
          </Touchable>
        ) : null}
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    height: getRealSize(88),
    paddingHorizontal: getRealSize(28),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: getRealSize(35),
    backgroundColor: ViewColor.SEARCH_BACKGROUND,
  },
  left: { width: getRealSize(28), marginLeft: getRealSize(24) },
  picture: { width: getRealSize(28), height: getRealSize(27.5) },
  input: {
    flex: 1,
    height: getRealSize(64),
    paddingVertical: 0,
    paddingLeft: getRealSize(12),
    fontSize: getRealSize(26),
  },
  right: { width: getRealSize(42), marginRight: getRealSize(24) },
});
