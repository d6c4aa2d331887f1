import { Purchase } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { RouteNames } from '#/core/navigation/routeNames';
import { isThirdCar } from '#/features/accident/caseTexts';
import type { WorkOrder } from '#/features/accident/survey/reportRecords';
import { SurveyorList } from '#/features/accident/survey/SurveyorList';
import { WorkOrderViewItem } from '#/features/accident/survey/WorkOrderViewItem';
import { IWorkOrderStatus, useWorkOrders, type WorkOrderStatus } from './useWorkOrders';

type Props = { navigation: Pick<NavigationProp, 'navigate'>; status: WorkOrderStatus };

/** For the button that lies over the list. */
const ROOM_AT_END = getRealSize(160);

/** The work orders of one state. */
export const WorkOrderView = ({ navigation, status }: Props) => {
  const orders = useWorkOrders(status);
  const isToDo = status === IWorkOrderStatus.TODO;

  const gotoDetail = ({ id, isDraft, accidentCase }: Partial<WorkOrder>) => {
    const isUnsent = isToDo && isDraft && isThirdCar(accidentCase?.caseMain);
    navigation.navigate(isUnsent ? RouteNames.AddThirdCar : RouteNames.ReportDetail, { id });
  };

  return (
    <SurveyorList
      {...orders}
      renderItem={(item) => (
        <WorkOrderViewItem item={item} gotoDetail={gotoDetail} hideWaitTime={!isToDo} isDetail={false} />
      )}
      emptyText={Purchase.emptyWorkOrderText}
      roomAtEnd={ROOM_AT_END}
    />
  );
};
