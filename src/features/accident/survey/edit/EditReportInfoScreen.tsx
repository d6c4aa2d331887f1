import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRecord } from '#/core/async/useRecord';
import { useSubmit } from '#/core/async/useSubmit';
import { getRealSize } from '#/core/device/size';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { flag, or, paramsOf, record, text } from '#/core/format/readers';
import { Toast } from '#/core/host/Toast';
import { ErrorCode } from '#/core/http/ErrorCode';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { useIsInFront } from '#/core/page/useIsInFront';
import { CopyLink } from '#/features/accident/CopyLink';
import { UNKNOWN } from '#/features/accident/caseTexts';
import { ReportHeaderItem, SectionMainContainer } from '#/features/accident/SectionMainContainer';
import { CarBrandInfo } from '#/features/accident/survey/car/CarBrandInfo';
import { endCarEntry } from '#/features/accident/survey/car/endCarEntry';
import { FormPage } from '#/features/accident/survey/form/FormPage';
import { postSurveyEditCase } from '#/features/accident/survey/reportService';
import { carModelChoice } from '#/features/accident/survey/surveyRecords';
import { ACCENT, ViewColor } from '#/theme/palette';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { Text } from '#/ui/text/Text';
import { belowArea, complaintOf, type EditedReport, editBodyOf, reportOtherData } from './editBody';
import { ReportOtherInfoItem } from './ReportOtherInfoItem';

const readParams = paramsOf({
  caseListId: or(text, ''),
  caseId: text,
  carInfo: or(record({ hasVin: or(flag, true), carInfo: or(carModelChoice, {}) }), { hasVin: true, carInfo: {} }),
  otherData: or(reportOtherData, {}),
});

/** Where a surveyor corrects what a case says of its car, its contact and its place. */
export const EditReportInfoScreen = ({ navigation }: ScreenProps) => {
  const [{ caseListId, caseId, carInfo, otherData }] = useState(() => readParams(navigation.state.params));
  const report = useRecord<EditedReport>({ ...carInfo, ...otherData, detailAddress: belowArea(otherData) });
  const isInFront = useIsInFront();

  const { submit } = useSubmit(
    async () => {
      if (!(await endCarEntry(report))) return false;
      const complaint = complaintOf(report.read());
      if (complaint) {
        Toast.info(complaint);
        return false;
      }
      const { errorCode, message } = await postSurveyEditCase(editBodyOf(caseListId, report.read()));
      if (errorCode !== ErrorCode.SUCCESS) {
        Toast.info(message || '更新失败，请稍后再试');
        return false;
      }
      Toast.success('更新成功');
      emitDeviceEvent(DeviceEventName.UPDATECARINFO_SUCCESS);
      // Whoever has left meanwhile, or opened another page, stays there.
      if (isInFront()) navigation.goBack();
      return true;
    },
    { overlay: false, onFailure: () => Toast.info('更新失败，请稍后再试') },
  );

  return (
    <FormPage
      navigation={navigation}
      title="修改车辆信息"
      buttons={<ZuButton onPress={submit} style={styles.button} />}
    >
      <View style={styles.card}>
        <View style={styles.band}>
          <Text style={styles.number}>{`报案号：${caseId ?? UNKNOWN}`}</Text>
          <CopyLink text={caseId} isIcon />
        </View>
        <View style={styles.body}>
          <ReportHeaderItem title="车型信息" />
          <CarBrandInfo value={report.shown} onChange={report.change} />
        </View>
      </View>
      <SectionMainContainer title="其他信息">
        <ReportOtherInfoItem otherData={report.shown} onChange={report.change} />
      </SectionMainContainer>
    </FormPage>
  );
};

const ROUNDING = getRealSize(20);

const styles = StyleSheet.create({
  button: { width: getRealSize(698), height: getRealSize(80) },
  card: { marginBottom: getRealSize(20), borderRadius: ROUNDING, backgroundColor: ACCENT },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(10),
    paddingHorizontal: getRealSize(24),
    paddingVertical: getRealSize(14),
  },
  number: { flexShrink: 1, fontSize: getRealSize(24), fontWeight: 'bold', lineHeight: getRealSize(36), color: '#fff' },
  body: { padding: getRealSize(24), borderRadius: ROUNDING, backgroundColor: ViewColor.ZU_WHITE },
});
