import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { accidentTypeText, checkValueIsBool, isThirdCar, UNKNOWN } from './caseTexts';
import { type CaseMedia, MediaThumbnails } from './MediaThumbnails';
import { Phone } from './Phone';
import { ReportLeftRightItem } from './ReportLeftRightItem';
import { SectionMainContainer } from './SectionMainContainer';

type CaseInfo = Partial<{
  accidentType: string;
  caseMain: number;
  /** Each is 1 for yes and 0 for no. */
  bigAccident: number;
  airbagDeployment: number;
  normalDriving: number;
  /** In per cent. */
  liabilityRatio: number | string;
}>;

type Props = {
  surveyInfo?: Partial<{ surveyor: string; surveyorPhone: string; damageDescription: string; images: CaseMedia[] }>;
  showCaseInfo?: boolean;
  caseInfo?: CaseInfo;
};

const customerText = (caseMain?: number) => {
  if (isThirdCar(caseMain)) return '三者车';
  return caseMain === 1 ? '标的车' : UNKNOWN;
};

const rowsOf = (info: CaseInfo) => [
  ['事故类型', accidentTypeText(info.accidentType)],
  ['客户类型', customerText(info.caseMain)],
  ['识别是否大案：', checkValueIsBool(info.bigAccident)],
  ['气囊是否弹出：', checkValueIsBool(info.airbagDeployment)],
  ['是否正常行驶：', checkValueIsBool(info.normalDriving)],
  ['责任系数：', info.liabilityRatio ? `${info.liabilityRatio}%` : UNKNOWN],
];

/** What the surveyor has found: who it was, what is damaged, and the pictures of it. */
export const CheckInfoSection = ({ surveyInfo = {}, showCaseInfo = false, caseInfo = {} }: Props) => {
  const { surveyor, surveyorPhone, damageDescription, images = [] } = surveyInfo;
  return (
    <SectionMainContainer title="查勘情况">
      <View style={styles.surveyor}>
        <Text style={styles.label}>查勘员</Text>
        <Text numberOfLines={1} style={styles.name}>
          {surveyor ?? UNKNOWN}
        </Text>
        <Phone number={surveyorPhone} />
      </View>
      {showCaseInfo
        ? rowsOf(caseInfo).map(([label = '', value = '']) => (
            <ReportLeftRightItem key={label} leftText={label} rightText={value} />
          ))
        : null}
      {damageDescription ? <Text style={styles.description}>{damageDescription}</Text> : null}
      {images.length > 0 ? <MediaThumbnails media={images} /> : null}
    </SectionMainContainer>
  );
};

const styles = StyleSheet.create({
  surveyor: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    minHeight: getRealSize(56),
    paddingHorizontal: getRealSize(12),
    borderRadius: getRealSize(12),
    backgroundColor: ViewColor.CONTENT_GRAY,
  },
  label: { width: getRealSize(170), fontSize: getRealSize(24), color: TextColor.COLOR_646566 },
  name: {
    minWidth: getRealSize(180),
    flexShrink: 1,
    marginRight: getRealSize(12),
    fontSize: getRealSize(24),
    color: TextColor.MAIN_TEXT,
  },
  description: {
    marginTop: getRealSize(16),
    fontSize: getRealSize(24),
    lineHeight: getRealSize(36),
    color: TextColor.MAIN_TEXT,
  },
});
