import { StyleSheet } from 'react-native';
import { Purchase } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { RouteNames } from '#/core/navigation/routeNames';
import { isThirdCar } from '#/features/accident/caseTexts';
import type { WorkOrder } from '#/features/accident/survey/reportRecords';
import { WorkOrderViewItem } from '#/features/accident/survey/WorkOrderViewItem';
import { PurchaseImage } from '#/theme/pictures';
import { List } from '#/ui/page/List';
import { Placeholder } from '#/ui/states/Placeholder';
import { ZuEmptyV2 } from '#/ui/states/ZuEmptyV2';
import { ZuUpLoading } from '#/ui/states/ZuUpLoading';
import { IWorkOrderStatus, useWorkOrders, type WorkOrderStatus } from './useWorkOrders';

type Props = { navigation: Pick<NavigationProp, 'navigate'>; status: WorkOrderStatus };

/** From here on the list says whether it goes on. */
const LONG = 3;

/** The work orders of one state. */
export const WorkOrderView = ({ navigation, status }: Props) => {
  const orders = useWorkOrders(status);
  const { rows, isRefreshing } = orders;
  const isToDo = status === IWorkOrderStatus.TODO;

  const gotoDetail = ({ id, isDraft, accidentCase }: Partial<WorkOrder>) => {
    const isUnsent = isToDo && isDraft && isThirdCar(accidentCase?.caseMain);
    navigation.navigate(isUnsent ? RouteNames.AddThirdCar : RouteNames.ReportDetail, { id });
  };

  return (
    <Placeholder isLoading={orders.hasFailed && isRefreshing} isError={orders.hasFailed} onRefresh={orders.refresh}>
      <List
        data={rows}
        keyExtractor={orders.keyOf}
        renderItem={({ item }) => (
          <WorkOrderViewItem item={item} gotoDetail={gotoDetail} hideWaitTime={!isToDo} isDetail={false} />
        )}
        refreshing={isRefreshing}
        onRefresh={orders.refresh}
        onEndReachedThreshold={0.2}
        {...orders.atEnd}
        ListEmptyComponent={
          isRefreshing ? null : (
            <ZuEmptyV2 imgSource={PurchaseImage.purchase_emptyView} title={Purchase.emptyWorkOrderText} />
          )
        }
        ListFooterComponent={
          <ZuUpLoading
            showLoading={rows.length >= LONG && !isRefreshing}
            hasMoreData={orders.hasMore}
            loadText={Purchase.footerMoreText}
            endText={Purchase.footerNoMoreText}
            onRetry={orders.retryMore}
            containerStyle={styles.footer}
          />
        }
        contentContainerStyle={styles.content}
      />
    </Placeholder>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: getRealSize(24), paddingTop: getRealSize(20) },
  footer: { marginBottom: getRealSize(160) },
});
