import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { openHostPage } from '#/core/navigation/hostPages';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { RouteNames } from '#/core/navigation/routeNames';
import { ViewColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { AndroidStatusBar } from '#/ui/page/AndroidStatusBar';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { IWorkOrderStatus } from './useWorkOrders';
import { WorkOrderNavBar } from './WorkOrderNavBar';
import { WorkOrderView } from './WorkOrderView';

const statuses = [IWorkOrderStatus.TODO, IWorkOrderStatus.COMPLETE];

/** What an insurance surveyor has to do, and what is done. */
export const WorkOrderTabScreen = ({ navigation }: ScreenProps) => {
  const [currentIndex, setCurrentIndex] = useState(0);
  const status = statuses[currentIndex] ?? IWorkOrderStatus.TODO;
  return (
    <SafeAreaContainer headColor={ViewColor.ZU_WHITE}>
      <AndroidStatusBar backgroundColor="transparent" barStyle="dark-content" />
      <WorkOrderNavBar
        currentIndex={currentIndex}
        navigationTitles={statuses}
        selIndexChangeCB={({ index }) => setCurrentIndex(index)}
        navigationRightAction={() => openHostPage('/garage/surveyMap', {})}
      />
      <WorkOrderView key={status} navigation={navigation} status={status} />
      <Touchable aria-label="添加三者车" onPress={() => navigation.navigate(RouteNames.AddThirdCar)} style={styles.add}>
        <Image source={CommonImage.addThirdCar} style={styles.addIcon} />
      </Touchable>
    </SafeAreaContainer>
  );
};

const SIZE = getRealSize(155);

const styles = StyleSheet.create({
  add: { position: 'absolute', right: getRealSize(35), bottom: getRealSize(95) },
  addIcon: { width: SIZE, height: SIZE },
});
