/*
 * Draws the survey part of a form from surveyInfo and sends every edit back through onChange,
 * holding nothing itself. Plain fields send a patch with their new value, while the pictures send
 * a function of the latest record. The three yes-or-no questions come from one table, and the
 * ratio is passed through cleanRatio before it is stored.
 */
import { StyleSheet, View } from 'react-native';
import type { Change } from '#/core/async/useRecord';
import { getRealSize } from '#/core/device/size';
import { Choice } from '#/features/accident/Choice';
import { accidentTypeText } from '#/features/accident/caseTexts';
import { SectionMainContainer } from '#/features/accident/SectionMainContainer';
import { ACCENT, TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { FormLine } from './FormLine';
import { ImageUploader } from './ImageUploader';
import { SwitchComponent } from './SwitchComponent';
import { cleanRatio, type SurveyInfo } from './surveyInfo';
import { TextAreaInput } from './TextAreaInput';
import { TextSingleInput } from './TextSingleInput';

type Props = {
  /** 0 is the insured's own car, any other number the other party's. */
  customerType?: number;
  /** How the surveyor got to know of the damage. */
  surveyTag?: string;
  surveyInfo: SurveyInfo;
  /**
   * The function form matters for the pictures: an upload can finish long after the render that
   * started it. Applying its change to latest.images keeps pictures that were added or deleted in
   * between, which a list taken from surveyInfo would lose.
   */
  onChange: Change<SurveyInfo>;
};

const MOST_IMAGES = 100;
/**
 * The trailing dot is allowed so that 12. can stand on the way to 12.5. Neither 12.345 nor .5
 * matches, and an empty text doesn't either.
 */
const DECIMAL = /^\d+(\.\d{0,2})?$/;

/**
 * Each pair is a label and the SurveyInfo field it switches. The name also serves as the React
 * key, so it may appear only once, and as const keeps it a literal that can index surveyInfo.
 */
const switches = [
  ['是否大案：', 'bigAccident'],
  ['气囊是否弹出：', 'airbagDeployment'],
  ['是否正常行驶：', 'normalDriving'],
] as const;

/** What a surveyor records of a damaged car. */
export const AccidentSurveyInfo = ({ customerType = 0, surveyTag, surveyInfo, onChange }: Props) => (
  <SectionMainContainer
    title="查勘情况"
    rightView={surveyTag ? <Text style={styles.tag}>{surveyTag}</Text> : undefined}
  >
    <FormLine label="客户类型：">
      <Text style={styles.text}>{customerType === 0 ? '标的车' : '三者车'}</Text>
    </FormLine>
    <FormLine label="事故类型：">
      <View style={styles.choices}>
        {['SINGLE', 'BOTH'].map((type) => (
          <Choice
            key={type}
            text={accidentTypeText(type)}
            isChosen={surveyInfo.accidentType === type}
            onPress={() => onChange({ accidentType: type })}
          />
        ))}
      </View>
    </FormLine>
    <FormLine label="责任系数：">
      <TextSingleInput
        label="责任系数"
        value={String(surveyInfo.liabilityRatio)}
        onChangeText={(text) => onChange({ liabilityRatio: cleanRatio(text) })}
        placeholder="数字(最多2位小数)"
        keyboardType="decimal-pad"
        validationRegex={DECIMAL}
        rightComponent={<Text style={styles.text}>%</Text>}
      />
    </FormLine>
    {switches.map(([label, name]) => (
      <FormLine key={name} label={label}>
        <SwitchComponent
          label={label}
          value={surveyInfo[name]}
          onValueChange={(value) => onChange({ [name]: value })}
        />
      </FormLine>
    ))}
    <FormLine label="现场描述：" isTall>
      <TextAreaInput
        label="现场描述"
        value={surveyInfo.remark}
        onChangeText={(remark) => onChange({ remark })}
        placeholder="现场描述，请勿输入特殊表情"
        maxLength={3000}
      />
    </FormLine>
    <ImageUploader
      images={surveyInfo.images}
      onImagesChange={(change) => onChange((latest) => ({ images: change(latest.images) }))}
      maxImages={MOST_IMAGES}
      configType="case"
    />
  </SectionMainContainer>
);

const styles = StyleSheet.create({
  tag: { marginLeft: 'auto', fontSize: getRealSize(24), color: ACCENT },
  text: { fontSize: getRealSize(28), color: TextColor.COLOR_2A2B2C },
  choices: { flexDirection: 'row', gap: getRealSize(40) },
});
