import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COMMON } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { Toast } from '#/core/host/Toast';
import type { ListedCompany } from '#/services/companyService';
import { getMediumFontFamily } from '#/theme/fonts';
import { TextColor, ViewColor } from '#/theme/palette';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { ZuModal } from '#/ui/dialogs/ZuModal';
import { ZuInputItem } from '#/ui/fields/ZuInputItem';
import { Text } from '#/ui/text/Text';
import { MASK, shieldName } from './shieldName';

type Props = {
  visible: boolean;
  itemData: ListedCompany | undefined;
  onCloseModal: () => void;
  /** The user knows who leads the garage. */
  onCommit: (garage: ListedCompany) => void;
};

/**
 * What the cell makes of its text. The letters of a name that is still being spelt stay until a character has come of them:
 * taken away, they would end the spelling on some keyboards.
 */
const characterOf = (typed: string) => /[\u4E00-\u9FA5]/.exec(typed)?.[0] ?? typed;
const isCharacter = (text: string) => /^[\u4E00-\u9FA5]$/.test(text);

/** Asks for the hidden letter in the name of the garage's legal person. */
export const LegalPersonCheckModal = ({ visible, itemData, onCloseModal, onCommit }: Props) => {
  const [letter, setLetter] = useState('');
  const masked = shieldName(itemData?.legalPerson);

  const close = () => {
    setLetter('');
    onCloseModal();
  };
  const confirm = () => {
    close();
    if (!itemData) return;
    if (masked.replace(MASK, letter) === itemData.legalPerson) onCommit(itemData);
    else Toast.info('输入姓名不正确，请核对');
  };

  return (
    <ZuModal
      visible={visible}
      hideWhenBackdropPress={false}
      hideWhenAndroidBack={false}
      topSafeArea={false}
      bottomSafeArea={false}
    >
      <View style={styles.box}>
        <Text style={styles.title}>验证信息</Text>
        <Text style={styles.hint}>请输入公司法人名字，以验证身份</Text>
        <View style={styles.name}>
          {[...masked].map((shown, index) =>
            shown === MASK ? (
              <ZuInputItem
                // biome-ignore lint/suspicious/noArrayIndexKey: a letter is its place in the name
                key={index}
                holdOuterValue
                inputAccessibilityLabel="缺少的字"
                fontSize={getRealSize(40)}
                value={letter}
                onChangeText={(typed) => setLetter(characterOf(typed))}
                onBlur={() => setLetter((current) => (isCharacter(current) ? current : ''))}
                style={styles.cell}
                inputStyle={styles.cellInput}
              />
            ) : (
              // biome-ignore lint/suspicious/noArrayIndexKey: a letter is its place in the name
              <Text key={index} style={styles.letter}>
                {shown}
              </Text>
            ),
          )}
        </View>
        <View style={styles.buttons}>
          <ZuButton type="lightGray" text={COMMON.cancel} onPress={close} style={styles.button} />
          <ZuButton text={COMMON.confirm} disabled={!isCharacter(letter)} onPress={confirm} style={styles.button} />
        </View>
      </View>
    </ZuModal>
  );
};

const CELL = getRealSize(66);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    width: getRealSize(610),
    paddingVertical: getRealSize(40),
    borderRadius: getRealSize(12),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  title: { fontFamily: getMediumFontFamily(), fontSize: getRealSize(32), color: TextColor.MAIN_TEXT },
  hint: { marginTop: getRealSize(24), fontSize: getRealSize(28), color: TextColor.REMARK_TEXT_DARK },
  name: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: getRealSize(12),
    marginVertical: getRealSize(40),
    marginHorizontal: getRealSize(40),
  },
  letter: { fontSize: getRealSize(40), fontWeight: 'bold', color: TextColor.MAIN_TEXT },
  cell: { flexGrow: 0, flexShrink: 0, flexBasis: CELL, height: CELL, backgroundColor: ViewColor.SEARCH_BACKGROUND },
  cellInput: { width: CELL, height: CELL, textAlign: 'center', fontWeight: 'bold' },
  buttons: { flexDirection: 'row', gap: getRealSize(32) },
  button: { width: getRealSize(245), height: getRealSize(80), borderRadius: getRealSize(40) },
});
