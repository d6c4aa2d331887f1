import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { Toast } from '#/core/host/Toast';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { AccidentSurveyInfo } from '#/features/accident/survey/form/AccidentSurveyInfo';
import { FormPage } from '#/features/accident/survey/form/FormPage';
import { RepaierInfo } from '#/features/accident/survey/repair/RepaierInfo';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { useUnsaved } from '#/ui/dialogs/useUnsaved';
import { ZuConfirm } from '#/ui/dialogs/ZuConfirm';
import { CarInfo } from './CarInfo';
import type { ThirdCar, ThirdCarVehicle } from './thirdCarBody';
import { useThirdCar } from './useThirdCar';

/** The car that a garage is looked for, or why none can be yet. */
const getCaseCarInfo = ({ carInfo, location, ...vehicle }: ThirdCarVehicle) => {
  if (!vehicle.caseId || !carInfo.carBrandCode) {
    Toast.info(vehicle.caseId ? '请先完善车辆VIN码信息' : '请先填写关联案件信息');
    return undefined;
  }
  return {
    caseNumber: vehicle.caseId,
    brandCode: carInfo.carBrandCode,
    brandName: carInfo.carBrandName,
    brandLogo: carInfo.carBrandLogo,
    modelName: carInfo.saleModelName || carInfo.carBrandName,
    plateNumber: vehicle.plateNumber,
    contactPerson: vehicle.contactName,
    contactPhone: vehicle.contactPhone,
    countyGeoName: location.countyGeoName,
    address: location.addressDetail,
    latitude: location.latitude,
    longitude: location.longitude,
  };
};

type Props = { navigation: NavigationProp; id: number | string | undefined; initial: ThirdCar };

/** The other party's car of an accident, from its plate to the garage that repairs it. */
export const ThirdCarForm = ({ navigation, id, initial }: Props) => {
  const car = useThirdCar(navigation, id, initial);
  const { goBack, question } = useUnsaved(navigation, { isChanged: car.isChanged, isSaving: car.isSubmitting });
  return (
    <FormPage
      navigation={navigation}
      navigationGoBack={goBack}
      title="添加三者车"
      buttons={
        <>
          <ZuButton type="lightGray" text="保存" onPress={car.save} style={styles.button} />
          <ZuButton text="提交信息" onPress={car.submit} style={styles.button} />
        </>
      }
    >
      <CarInfo vehicle={car.vehicle} onChange={car.changeVehicle} onCaseInfoChange={car.linkCase} />
      <AccidentSurveyInfo customerType={1} surveyInfo={car.survey} onChange={car.changeSurvey} />
      <RepaierInfo
        navigation={navigation}
        repaierInfo={car.repair}
        onChange={car.changeRepair}
        getCaseCarInfo={() => getCaseCarInfo(car.vehicle)}
      />
      <ZuConfirm {...question} />
    </FormPage>
  );
};

const styles = StyleSheet.create({ button: { width: getRealSize(330), height: getRealSize(80) } });
