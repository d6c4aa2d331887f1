import { Image, StyleSheet, View } from 'react-native';
import type { Change } from '#/core/async/useRecord';
import { getRealSize } from '#/core/device/size';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { RouteNames } from '#/core/navigation/routeNames';
import { Choice } from '#/features/accident/Choice';
import { SectionMainContainer } from '#/features/accident/SectionMainContainer';
import type { CaseCar } from '#/features/accident/survey/caseCar';
import { FormLine } from '#/features/accident/survey/form/FormLine';
import { TextAreaInput } from '#/features/accident/survey/form/TextAreaInput';
import { TextColor, ViewColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { GarageCard } from './GarageCard';
import { isLocked, needsReason, type PushRepair } from './pushRepair';
import { useGarageChoice } from './useGarageChoice';

type Props = {
  navigation: NavigationProp;
  repaierInfo: PushRepair;
  onChange: Change<PushRepair>;
  /** Gives the car that a garage is looked for, or nothing when the user has been told what is missing. */
  getCaseCarInfo: () => CaseCar | undefined;
  /** Why cars usually go to no garage. */
  reasonOptions?: string[];
};

const none: string[] = [];

/** Where the car goes to be repaired, if anywhere. */
export const RepaierInfo = ({ navigation, repaierInfo, onChange, getCaseCarInfo, reasonOptions = none }: Props) => {
  useGarageChoice(navigation, onChange);
  const { noRepair = false, reason = '', repaierInfo: garage, externalRepaierInfo: external } = repaierInfo;
  const isFixed = isLocked(repaierInfo);
  const chooseOther = () => {
    const caseCarInfo = getCaseCarInfo();
    if (caseCarInfo) {
      navigation.navigate(RouteNames.SelectGarage, { caseCarInfo, returnTo: navigation.getCurrentRouterName() });
    }
  };

  return (
    <SectionMainContainer
      title="送修"
      rightView={
        <>
          {external && !garage && !noRepair ? <Text style={styles.outside}>(客户要求外修)</Text> : null}
          <View style={styles.end}>
            {isFixed && !noRepair ? <Text style={styles.note}>已推修(首推维修厂不可修改)</Text> : null}
            <Choice text="不推修" isChosen={noRepair} onPress={() => onChange({ noRepair: !noRepair })} />
          </View>
        </>
      }
    >
      {!noRepair && (garage || external) ? (
        <GarageCard value={repaierInfo} onPress={() => onChange(({ selected }) => ({ selected: !selected }))} />
      ) : null}
      {noRepair || needsReason(repaierInfo) ? (
        <FormLine label="原因:" isTall>
          <TextAreaInput
            label="原因"
            value={reason}
            onChangeText={(text) => onChange({ reason: text })}
            placeholder={noRepair ? '请输入不推修原因' : '请输入指定维修厂原因'}
          />
        </FormLine>
      ) : null}
      {noRepair ? (
        <View style={styles.reasons}>
          {reasonOptions.map((option) => (
            <Touchable
              key={option}
              isPreventDouble={false}
              onPress={() => onChange((newest) => ({ reason: `${newest.reason ?? ''}${option}` }))}
              style={styles.option}
            >
              <Text style={styles.optionText}>{option}</Text>
            </Touchable>
          ))}
        </View>
      ) : null}
      {noRepair || isFixed ? null : (
        <Touchable onPress={chooseOther} style={styles.other}>
          <Text style={styles.otherText}>选择其他维修厂</Text>
          <Image source={CommonImage.arrowRight} resizeMode="contain" style={styles.arrow} />
        </Touchable>
      )}
      {noRepair || isFixed || external ? null : (
        <Text style={[styles.note, styles.notice]}>选择并提交后，对应维修厂会收到系统通知~</Text>
      )}
    </SectionMainContainer>
  );
};

const styles = StyleSheet.create({
  outside: { marginLeft: getRealSize(8), fontSize: getRealSize(24), fontWeight: 'bold', color: TextColor.RED_E51E1E },
  end: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: getRealSize(16),
  },
  note: { fontSize: getRealSize(24), lineHeight: getRealSize(36), color: TextColor.ORANGE_YELLOW },
  notice: { textAlign: 'center' },
  reasons: { flexDirection: 'row', flexWrap: 'wrap', gap: getRealSize(16), marginTop: getRealSize(20) },
  option: {
    justifyContent: 'center',
    minHeight: getRealSize(60),
    paddingHorizontal: getRealSize(20),
    borderRadius: getRealSize(30),
    backgroundColor: ViewColor.DEFAULT_BACKGROUND,
  },
  optionText: { fontSize: getRealSize(24), color: TextColor.COLOR_646566 },
  other: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: getRealSize(88) },
  otherText: { fontSize: getRealSize(28), color: TextColor.COLOR_2A2B2C },
  arrow: { width: getRealSize(24), height: getRealSize(24), marginLeft: getRealSize(8) },
});
