import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { CaseCarInfo } from '#/features/accident/survey/CaseCarInfo';
import { AccidentSurveyInfo } from '#/features/accident/survey/form/AccidentSurveyInfo';
import { FormPage } from '#/features/accident/survey/form/FormPage';
import { RepaierInfo } from '#/features/accident/survey/repair/RepaierInfo';
import type { SurveyRepairInfo } from '#/features/accident/survey/surveyRecords';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { useUnsaved } from '#/ui/dialogs/useUnsaved';
import { ZuConfirm } from '#/ui/dialogs/ZuConfirm';
import { useSurvey } from './useSurvey';

const reasons = ['不需要推修', '未买车损险', '外地车，要回原籍地', '无法联系上车主', '车主要定点维修'];

const caseCarOf = (info: SurveyRepairInfo) => ({
  caseNumber: info.caseId ?? '',
  caseTime: info.createdDate,
  brandCode: info.brandCode,
  brandName: info.brandName,
  brandLogo: info.brandLogo,
  modelName: info.model,
  plateNumber: info.carNumber,
  contactPerson: info.carOwnerName,
  contactPhone: info.carOwnerPhoneNo,
  countyGeoName: info.countyGeoName,
  address: info.address,
  latitude: info.latitude,
  longitude: info.longitude,
});

type Props = { navigation: NavigationProp; id: string; info: SurveyRepairInfo };

/** The survey of one car: what has happened to it, and where it goes. */
export const SurveyForm = ({ navigation, id, info }: Props) => {
  const { survey, changeSurvey, repair, changeRepair, submit, isChanged, isSubmitting } = useSurvey(
    navigation,
    id,
    info,
  );
  const { goBack, question } = useUnsaved(navigation, { isChanged, isSaving: isSubmitting });
  const caseCarInfo = caseCarOf(info);
  return (
    <FormPage
      navigation={navigation}
      navigationGoBack={goBack}
      title="查勘/推修"
      buttons={<ZuButton text="提交" onPress={submit} style={styles.button} />}
    >
      <CaseCarInfo caseData={caseCarInfo} />
      <AccidentSurveyInfo
        surveyTag={info.surveyInfo.onSiteSurvey ? '已打卡' : '远程查勘'}
        surveyInfo={survey}
        onChange={changeSurvey}
      />
      <RepaierInfo
        navigation={navigation}
        repaierInfo={repair}
        onChange={changeRepair}
        getCaseCarInfo={() => caseCarInfo}
        reasonOptions={reasons}
      />
      <ZuConfirm {...question} />
    </FormPage>
  );
};

const styles = StyleSheet.create({ button: { width: getRealSize(698), height: getRealSize(80) } });
