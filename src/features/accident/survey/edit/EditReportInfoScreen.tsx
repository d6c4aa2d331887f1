/*
 * Reads a case from the navigation parameters into one editable record, which the car section and
 * the section of other details both show and change. Sending goes in a fixed order: finish the car
 * entry, check for missing fields, post the body, then tell the other pages and go back. Each step
 * that fails leaves the page open with what was entered.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useRecord } from '#/core/async/useRecord';
import { useSubmit } from '#/core/async/useSubmit';
import { getRealSize } from '#/core/device/size';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { flag, or, paramsOf, type Read, record, text } from '#/core/format/readers';
import { Toast } from '#/core/host/Toast';
import { ErrorCode } from '#/core/http/ErrorCode';
import { sayFailure, sayRefusal } from '#/core/http/handleHttpError';
import { mayBeDone } from '#/core/http/refusals';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { useIsInFront } from '#/core/page/useIsInFront';
import { ReportHeaderItem, SectionMainContainer } from '#/features/accident/SectionMainContainer';
import { CaseCard } from '#/features/accident/survey/CaseCard';
import { CarBrandInfo } from '#/features/accident/survey/car/CarBrandInfo';
import { endCarEntry } from '#/features/accident/survey/car/endCarEntry';
import { FormPage } from '#/features/accident/survey/form/FormPage';
import { postSurveyEditCase } from '#/features/accident/survey/reportService';
import { carModelChoice } from '#/features/accident/survey/surveyRecords';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { belowArea, complaintOf, type EditedReport, editBodyOf, reportOtherData } from './editBody';
import { ReportOtherInfoItem } from './ReportOtherInfoItem';

/**
 * Each field but caseId has a fallback, so a missing car becomes an empty one that is entered by
 * VIN, and missing details become an empty record.
 */
const readParams = paramsOf({
  caseListId: or(text, ''),
  caseId: text,
  carInfo: or(record({ hasVin: or(flag, true), carInfo: or(carModelChoice, {}) }), { hasVin: true, carInfo: {} }),
  otherData: or(reportOtherData, {}),
});

declare module '#/core/navigation/ownPages' {
  interface OwnPages {
    EditReportInfo: Read<typeof readParams>;
  }
}

/** Where a surveyor corrects what a case says of its car, its contact and its place. */
export const EditReportInfoScreen = ({ navigation }: ScreenProps) => {
  const [{ caseListId, caseId, carInfo, otherData }] = useState(() => readParams(navigation.state.params));
  // The stripped detailAddress has to come last to replace the whole one from otherData. With the
  // names A, B and C, an address ABC5 is shown as 5, and editBodyOf puts the area back in front
  // when it is sent.
  const report = useRecord<EditedReport>({ ...carInfo, ...otherData, detailAddress: belowArea(otherData) });
  const isInFront = useIsInFront();

  const { submit, isSubmitting } = useSubmit(
    async () => {
      // This comes before the check because leaving the field can still change the record. That is
      // also why the steps below call report.read() and don't use report.shown, which belongs to a
      // render.
      if (!(await endCarEntry(report))) return false;
      const complaint = complaintOf(report.read());
      if (complaint) {
        Toast.info(complaint);
        return false;
      }
      const answer = await postSurveyEditCase(editBodyOf(caseListId, report.read()));
      if (answer.errorCode !== ErrorCode.SUCCESS) {
        sayRefusal(answer, '更新失败，请稍后再试');
        return false;
      }
      Toast.success('更新成功');
      // The event goes out even when this page is no longer in front, since the case has changed
      // either way.
      emitDeviceEvent(DeviceEventName.UPDATECARINFO_SUCCESS);
      // Whoever has left meanwhile, or opened another page, stays there.
      if (isInFront()) navigation.goBack();
      return true;
    },
    {
      overlay: false,
      onFailure: (failure) => {
        sayFailure(failure, '更新失败，请稍后再试');
        // It may have arrived: the pages below ask.
        if (mayBeDone(failure)) emitDeviceEvent(DeviceEventName.UPDATECARINFO_SUCCESS);
      },
    },
  );

  return (
    <FormPage
      navigation={navigation}
      title="修改车辆信息"
      isSaving={isSubmitting}
      buttons={<ZuButton disabled={isSubmitting} onPress={submit} style={styles.button} />}
    >
      <CaseCard caseId={caseId}>
        <ReportHeaderItem title="车型信息" />
        <CarBrandInfo value={report.shown} onChange={report.change} />
      </CaseCard>
      <SectionMainContainer title="其他信息">
        <ReportOtherInfoItem otherData={report.shown} onChange={report.change} />
      </SectionMainContainer>
    </FormPage>
  );
};

const styles = StyleSheet.create({ button: { width: getRealSize(698), height: getRealSize(80) } });
