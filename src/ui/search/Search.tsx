import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { IconColor, TextColor, ViewColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { ZuInputItem, type ZuInputItemProps } from '#/ui/fields/ZuInputItem';
import { IconFont } from '#/ui/pictures/IconFont';
import { Text } from '#/ui/text/Text';

export type SearchHandle = { clear: () => void };

type Props = Pick<
  ZuInputItemProps,
  | 'maxLength'
  | 'autoFocus'
  | 'placeholder'
  | 'placeholderTextColor'
  | 'onBlur'
  | 'onFocus'
  | 'fontSize'
  | 'returnKeyType'
  | 'blurCount'
> & {
  ref?: Ref<SearchHandle>;
  /** Each change of the text, at once. */
  onSearch?: (text: string) => void;
  /** The text was cleared; `onSearch` does not hear of it. */
  clearSearch?: () => void;
  /** False makes the whole bar one button. */
  editable?: boolean;
  onPress?: () => void;
  goBackShow?: boolean;
  /** Comes before going back. */
  goBackPress?: () => void;
  navigation?: Pick<NavigationProp, 'goBack'>;
  rightSectionShow?: boolean;
  rightSectionType?: 'text' | 'icon' | 'node';
  rightSectionTitle?: string;
  rightSectionIcon?: ImageSourcePropType;
  rightSectionNode?: ReactNode;
  rightPress?: () => void;
  leftSearchIconShow?: boolean;
  rightSearchIconShow?: boolean;
  searchIconSize?: number;
  searchIconColor?: string;
  clearIconSize?: number;
  containerStyle?: StyleProp<ViewStyle>;
  leftSectionStyle?: StyleProp<ViewStyle>;
  searchStyle?: StyleProp<ViewStyle>;
  textInputStyle?: StyleProp<TextStyle>;
  clearIconStyle?: StyleProp<ViewStyle>;
  searchIconStyle?: StyleProp<TextStyle & ImageStyle>;
  rightSectionStyle?: StyleProp<ViewStyle & ImageStyle>;
  rightSectionTextStyle?: StyleProp<TextStyle>;
  searchBoxAccessibilityLabel?: string;
  searchButtonAccessibilityLabel?: string;
  autoTestIdsVendorSearch?: string;
  autoTestIdsConfirmCancelBtn?: string;
};

/** The general search bar. It holds its own text. */
export const Search = ({
  ref,
  maxLength = 17,
  fontSize = getRealSize(26),
  onSearch,
  clearSearch,
  editable = true,
  onPress,
  goBackShow = false,
  goBackPress,
  navigation,
  rightSectionShow = false,
  rightSectionType = 'text',
  rightSectionTitle = '搜索',
  rightSectionIcon,
  rightSectionNode,
  rightPress,
  leftSearchIconShow = true,
  rightSearchIconShow = false,
  searchIconSize = getRealSize(30),
  searchIconColor = IconColor.ICON_SEARCH,
  clearIconSize = getRealSize(30),
  containerStyle,
  leftSectionStyle,
  searchStyle,
  textInputStyle,
  clearIconStyle,
  searchIconStyle,
  rightSectionStyle,
  rightSectionTextStyle,
  searchBoxAccessibilityLabel,
  searchButtonAccessibilityLabel,
  autoTestIdsVendorSearch,
  autoTestIdsConfirmCancelBtn,
  ...input
}: Props) => {
  const [text, setText] = useState('');

  const clear = () => {
    setText('');
    clearSearch?.();
  };
  useImperativeHandle(ref, () => ({ clear }));

  const rightSections = {
    text: (
      <View style={[styles.rightText, rightSectionStyle]}>
        <Text numberOfLines={1} style={[styles.rightTitle, rightSectionTextStyle]}>
          {rightSectionTitle}
        </Text>
      </View>
    ),
    icon: rightSectionIcon && <Image source={rightSectionIcon} style={[styles.icon, rightSectionStyle]} />,
    node: rightSectionNode,
  };

  return (
    <View accessibilityLabel={searchBoxAccessibilityLabel} style={[styles.bar, containerStyle]}>
      {goBackShow ? (
        <Touchable
          accessibilityLabel="返回"
          onPress={() => {
            goBackPress?.();
            navigation?.goBack();
          }}
          style={[styles.back, leftSectionStyle]}
        >
          <Image source={CommonImage.toolBarBack} resizeMode="contain" style={[styles.icon, styles.backIcon]} />
        </Touchable>
      ) : null}
      <View
        accessibilityLabel={searchButtonAccessibilityLabel}
        style={[styles.field, rightSectionShow ? styles.besideSection : null, searchStyle]}
      >
        {leftSearchIconShow ? (
          <IconFont
            name="shouyesousuo"
            size={searchIconSize}
            color={searchIconColor}
            style={[styles.searchIcon, searchIconStyle]}
          />
        ) : null}
        <ZuInputItem
          {...input}
          holdOuterValue
          value={text}
          maxLength={maxLength}
          fontSize={fontSize}
          editable={editable}
          onChangeText={(changed) => {
            setText(changed);
            onSearch?.(changed);
          }}
          inputAccessibilityLabel={autoTestIdsVendorSearch}
          style={[styles.inputBox, leftSearchIconShow ? null : styles.withoutIcon]}
          inputStyle={[styles.input, textInputStyle]}
        />
        {rightSearchIconShow && !text ? (
          <Image source={CommonImage.inputSearchIcon} style={[styles.rightSearchIcon, searchIconStyle]} />
        ) : null}
        {text ? (
          <Touchable
            isPreventDouble={false}
            accessibilityLabel="清空"
            activeOpacity={1}
            onPress={clear}
            style={[styles.clear, clearIconStyle]}
          >
            <IconFont name="delete" size={clearIconSize} color={IconColor.ICON_CLEAR} />
          </Touchable>
        ) : null}
      </View>
      {rightSectionShow ? (
        <Touchable accessibilityLabel={autoTestIdsConfirmCancelBtn} onPress={() => rightPress?.()}>
          {rightSections[rightSectionType]}
        </Touchable>
      ) : null}
      {editable ? null : (
        <Touchable
          accessibilityLabel={input.placeholder || '搜索'}
          activeOpacity={0.8}
          onPress={() => onPress?.()}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', height: 60, paddingRight: getRealSize(28) },
  back: { justifyContent: 'center', width: getRealSize(70), height: getRealSize(80) },
  icon: { width: getRealSize(38), height: getRealSize(38) },
  backIcon: { marginLeft: getRealSize(20) },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: getRealSize(70),
    marginLeft: getRealSize(28),
    borderRadius: getRealSize(35),
    backgroundColor: ViewColor.SEARCH_BACKGROUND,
  },
  besideSection: { marginRight: 10 },
  searchIcon: { marginLeft: getRealSize(30) },
  inputBox: {
    height: getRealSize(60),
    marginLeft: getRealSize(12),
    marginRight: getRealSize(20),
    backgroundColor: ViewColor.SEARCH_BACKGROUND,
  },
  // Clear of the rounded end.
  withoutIcon: { marginLeft: getRealSize(30) },
  input: { height: getRealSize(60) },
  rightSearchIcon: { width: getRealSize(32), height: getRealSize(32), marginRight: getRealSize(24) },
  clear: { alignItems: 'center', justifyContent: 'center', width: getRealSize(70), height: getRealSize(70) },
  rightText: { alignItems: 'flex-end', justifyContent: 'center', minWidth: getRealSize(70), height: 44 },
  rightTitle: { fontSize: 14, color: TextColor.MAIN_TEXT },
});
