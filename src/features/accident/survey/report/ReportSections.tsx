import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { isThirdCar, UNKNOWN } from '#/features/accident/caseTexts';
import { ReportLeftRightItem } from '#/features/accident/ReportLeftRightItem';
import { SectionMainContainer } from '#/features/accident/SectionMainContainer';
import type { SurveyorCaseDetail } from '#/features/accident/survey/reportRecords';
import { concatLogContents, personText, policiesText, timeText } from './reportTexts';

type Props = { item: Partial<SurveyorCaseDetail> };

/** What was reported: when, to whom, and under which policies. */
export const ReportMsgItem = ({ item: { accidentCase = {}, caseInsurances } }: Props) => (
  <SectionMainContainer title="报案信息">
    <ReportLeftRightItem leftText="报案时间：" rightText={timeText(accidentCase.createdDate)} />
    <ReportLeftRightItem
      leftText="接线员："
      rightText={personText(accidentCase.reporterName, accidentCase.reporterPhoneNumber)}
    />
    <ReportLeftRightItem
      leftText={isThirdCar(accidentCase.caseMain) ? '关联案件保单：' : '关联保单：'}
      rightText={policiesText(caseInsurances)}
    />
    <ReportLeftRightItem leftText="案情描述：" rightText={accidentCase.remark || UNKNOWN} />
  </SectionMainContainer>
);

/** Who has sent the surveyor, and who had the case before. */
export const ReportSurveyDispatchItem = ({
  item: { createdDate, createdByName, createdByPhoneNumber, transferLogs },
}: Props) => (
  <SectionMainContainer title="查勘派单">
    <ReportLeftRightItem leftText="派单时间：" leftStyle={styles.label} rightText={timeText(createdDate)} />
    <ReportLeftRightItem
      leftText="派单人："
      leftStyle={styles.label}
      rightText={personText(createdByName, createdByPhoneNumber)}
    />
    <ReportLeftRightItem leftText="历史转交：" leftStyle={styles.label} rightText={concatLogContents(transferLogs)} />
  </SectionMainContainer>
);

const styles = StyleSheet.create({ label: { width: getRealSize(126) } });
