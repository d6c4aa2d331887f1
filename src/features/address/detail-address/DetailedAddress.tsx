/*
 * Renders a controlled text field above a list of places that is searched anew with each change of
 * the text. Typing and the clear button both go through `change`, which updates the field, tells
 * the parent and only then waits for suggestions. Picking a suggestion takes another way: it goes
 * straight to the parent and leaves the field as it is. The parent therefore holds the text that
 * counts, while the text shown and the suggestions live here.
 */
import { useState } from 'react';
import { Image, Keyboard, StyleSheet, View } from 'react-native';
import { latestOnly, overtaken } from '#/core/async/latestOnly';
import { getRealSize } from '#/core/device/size';
import { ErrorCode } from '#/core/http/ErrorCode';
import { type AddressSuggestion, getDetailedAddress } from '#/services/addressService';
import { TextColor, ViewColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { FormInput } from '#/ui/fields/FormInput';
import { FormRow } from '#/ui/fields/FormRow';
import { List } from '#/ui/page/List';
import { Text } from '#/ui/text/Text';

type Props = {
  /** Without a city nothing is suggested. */
  cityGeoId: string;
  /** What the field begins with. */
  detailedAddress: string;
  onChangeText: (text: string) => void;
  /**
   * Gets the name alone, not the street shown beneath it. `onChangeText` is not called for a pick,
   * so the parent must take the name from here.
   */
  onPressItem: (name: string) => void;
};

const MOST = 50;

const Separator = () => <View style={styles.line} />;

/** Where street and house are typed, with places of the city that match. */
export const DetailedAddress = ({ cityGeoId, detailedAddress, onChangeText, onPressItem }: Props) => {
  // The prop counts for the first render only; a later value of it does not reach the field.
  const [text, setText] = useState(detailedAddress);
  const [suggestions, setSuggestions] = useState<AddressSuggestion[]>([]);
  // Kept in state so that all renders share one search. A new one per render would know nothing of
  // the requests before it, and `cancel` would not reach them.
  const [search] = useState(() => latestOnly(getDetailedAddress));

  const change = async (typed: string) => {
    setText(typed);
    onChangeText(typed);
    if (!typed || !cityGeoId) {
      // Emptying the list is not enough: the answer to an earlier text may still be on its way and
      // would fill it again.
      search.cancel();
      setSuggestions([]);
      return;
    }
    // Whoever types can do without suggestions.
    const answer = await search({ keywords: typed, city: cityGeoId, limit: MOST }).catch(
      (): typeof overtaken => overtaken,
    );
    // An overtaken search, a failed one and an answer with another error code leave the former
    // suggestions standing. A success without data empties them.
    if (answer !== overtaken && answer.errorCode === ErrorCode.SUCCESS) setSuggestions(answer.data ?? []);
  };

  return (
    <View style={styles.page}>
      <FormRow label="详细地址" isRequired isTall style={styles.row}>
        <FormInput
          inputAccessibilityLabel="详细地址"
          multiline
          autoFocus
          placeholder="街道、楼排号等"
          value={text}
          onChangeText={change}
        />
        {text ? (
          <Touchable aria-label="清空" isPreventDouble={false} onPress={() => change('')} style={styles.clear}>
            <Image source={CommonImage.clearInputIcon} style={styles.clearPicture} />
          </Touchable>
        ) : null}
      </FormRow>
      <List
        data={suggestions}
        keyExtractor={({ location }, index) => `${location}${index}`}
        onScrollBeginDrag={Keyboard.dismiss}
        ItemSeparatorComponent={Separator}
        renderItem={({ item: { name, address } }) => (
          <Touchable
            underlayColor={ViewColor.DEFAULT_BACKGROUND}
            onPress={() => {
              Keyboard.dismiss();
              onPressItem(name);
            }}
            style={styles.suggestion}
          >
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            <Text numberOfLines={2} style={styles.address}>
              {address}
            </Text>
          </Touchable>
        )}
        style={styles.suggestions}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ViewColor.ZU_WHITE },
  row: { minHeight: getRealSize(160), borderBottomWidth: 0 },
  clear: { padding: getRealSize(34), marginRight: -getRealSize(28) },
  clearPicture: { width: getRealSize(30), height: getRealSize(30) },
  suggestions: { flex: 1, backgroundColor: ViewColor.GRAY_WHITE },
  suggestion: { justifyContent: 'center', minHeight: getRealSize(130), paddingHorizontal: getRealSize(30) },
  name: { fontSize: getRealSize(30), color: TextColor.MAIN_TEXT },
  address: { marginTop: getRealSize(8), fontSize: getRealSize(24), color: TextColor.REMARK_TEXT_LIGHT },
  line: { height: StyleSheet.hairlineWidth, marginHorizontal: getRealSize(28), backgroundColor: ViewColor.SPLIT_LINE },
});
