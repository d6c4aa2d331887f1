import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { BubbleColor, TextColor, ViewColor } from '#/theme/palette';
import { CertificationImage } from '#/theme/pictures';
import { Text } from '#/ui/text/Text';

const pictures = [
  [CertificationImage.stepOneActive, CertificationImage.stepOneDisabled],
  [CertificationImage.stepTwoActive, CertificationImage.stepTwoDisabled],
  [CertificationImage.stepThreeActive, CertificationImage.stepThreeDisabled],
  [CertificationImage.stepFourActive, CertificationImage.stepFourDisabled],
] as const;

export const certificationSteps = ['上传照片', '核对资料', '提交审核'];

type Props = {
  /** At most four. */
  stepArr: string[];
  /** The present step, counted from 1. */
  stepActiveIndex: number;
};

/** How far the user has come on a way of several steps. */
export const HeaderStepBar = ({ stepArr = [], stepActiveIndex = 1 }: Props) => {
  const present = stepActiveIndex - 1;
  const half = (index: number, isDrawn: boolean) => (
    <View style={[styles.half, isDrawn ? (index <= present ? styles.done : styles.toCome) : null]} />
  );
  return (
    <View style={[styles.bar, { paddingHorizontal: getRealSize(stepArr.length > 3 ? 10 : 15) }]}>
      {stepArr.map((step, index) => {
        const [active, disabled] = pictures[index] ?? pictures[0];
        return (
          <View key={step} style={styles.step}>
            <View style={styles.line}>
              {half(index, index > 0)}
              <Image
                source={index < present ? CertificationImage.stepCheck : index === present ? active : disabled}
                style={index === present ? styles.present : styles.mark}
              />
              {half(index, index < stepArr.length - 1)}
            </View>
            <Text style={[styles.text, index <= present ? styles.doneText : null]}>{step}</Text>
            {index < stepArr.length - 1 ? <Text style={[styles.text, styles.slash]}>/</Text> : null}
          </View>
        );
      })}
    </View>
  );
};

const MARK = getRealSize(40);
const PRESENT = getRealSize(46);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingVertical: getRealSize(24), backgroundColor: ViewColor.ZU_WHITE },
  step: { flex: 1, alignItems: 'center', gap: getRealSize(12) },
  line: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', height: PRESENT },
  half: { flex: 1, height: getRealSize(2) },
  done: { backgroundColor: BubbleColor.BUBBLE_GREEN },
  toCome: { backgroundColor: TextColor.CBCBCB },
  mark: { width: MARK, height: MARK },
  present: { width: PRESENT, height: PRESENT },
  text: { fontSize: getRealSize(26), color: TextColor.GRAY },
  doneText: { color: BubbleColor.BUBBLE_GREEN },
  // Between this step's name and the next one's.
  slash: { position: 'absolute', right: -getRealSize(4), bottom: 0 },
});
