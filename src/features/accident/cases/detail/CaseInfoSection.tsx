import { Image, StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { MapUtil } from '#/core/host/MapUtil';
import type { CaseInfo } from '#/features/accident/cases/caseService';
import { ReportLeftRightItem } from '#/features/accident/ReportLeftRightItem';
import { SectionMainContainer } from '#/features/accident/SectionMainContainer';
import { AccidentImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import type { createCaseInfoItems } from './caseInfoItems';

type Props = {
  caseInfoItems: ReturnType<typeof createCaseInfoItems>;
  accidentLocation: CaseInfo['accidentLocation'];
};

/** What has happened. The place leads there. */
export const CaseInfoSection = ({ caseInfoItems, accidentLocation }: Props) => {
  const { detailedAddress = '', coordinates } = accidentLocation ?? {};
  const goToMap = () => {
    const { latitude, longitude } = coordinates ?? {};
    if (latitude && longitude) MapUtil.startMapNavigation(String(latitude), String(longitude), detailedAddress);
  };
  return (
    <SectionMainContainer title="案件信息">
      {caseInfoItems.map(({ title, detail, isAddress }) => {
        const row = <ReportLeftRightItem key={title} leftText={title} rightText={detail} />;
        if (!isAddress || !detailedAddress) return row;
        return (
          <Touchable key={title} hitSlop={touchReach(ICON)} onPress={goToMap} style={styles.place}>
            {row}
            <Image source={AccidentImage.accidentAddressIcon} style={styles.icon} />
          </Touchable>
        );
      })}
    </SectionMainContainer>
  );
};

const ICON = getRealSize(28);

const styles = StyleSheet.create({
  place: { paddingRight: getRealSize(44) },
  icon: {
    position: 'absolute',
    right: 0,
    top: getRealSize(16),
    width: ICON,
    height: ICON,
  },
});
