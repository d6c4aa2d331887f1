import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isAndroid } from '#/core/device/platform';
import { getRealSize } from '#/core/device/size';
import { Toast } from '#/core/host/Toast';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { InquiryRemarkRecordModal } from '#/features/inquiries/remark-history/InquiryRemarkRecordModal';
import { useRemarkHistory } from '#/features/inquiries/remark-history/useRemarkHistory';
import { ViewColor } from '#/theme/palette';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { useMessage } from '#/ui/dialogs/useMessage';
import { useVisible } from '#/ui/dialogs/useVisible';
import { ZuAlertTinted } from '#/ui/dialogs/ZuAlertTinted';
import { ZuConfirm } from '#/ui/dialogs/ZuConfirm';
import { useFieldInSight } from '#/ui/keyboards/useFieldInSight';
import { BottomBar } from '#/ui/page/BottomBar';
import { List } from '#/ui/page/List';
import { ChangeDemandModal } from './ChangeDemandModal';
import { contactDecodingIM } from './contactDecodingIM';
import { changeDemandName, type EnteredNeed, type EnteredPage } from './entries';
import { InquiryInfoComponent } from './InquiryInfoComponent';
import { type CardActions, PartItemComponent } from './PartItemComponent';
import { RefreshRequest } from './RefreshRequest';
import { AskedPartsTitle, OtherPartsTitle } from './SectionTitle';
import { checkResourcePass, isUploading } from './submission';
import { useSubmitSupplement } from './useSubmitSupplement';

type Props = {
  page: EnteredPage;
  isSimpleDemand: boolean;
  /** The part whose card is to be in sight. */
  needId: string;
  navigation: Pick<NavigationProp, 'goBack'>;
  onRefresh: () => Promise<void>;
  onChange: CardActions['onChange'];
};

/** A card keeps its uploads for as long as it is drawn: none is taken away when it leaves the window. */
const EVERYTHING = 1000;

/** Where the card that the page was opened for comes to stand, in the window. */
const IN_SIGHT = 239;

export const SupplementForm = ({ page, isSimpleDemand, needId, navigation, onRefresh, onChange }: Props) => {
  const { needSupplementList, otherSupplementList } = page;
  const [typedNeed, setTypedNeed] = useState<string>();
  const { area, list, onAreaLayout, onContentSizeChange, onScroll, roomAtEnd, isKeyboardUp } =
    useFieldInSight<EnteredNeed>(typedNeed, getRealSize(60));
  const history = useRemarkHistory();
  const [renamed, setRenamed] = useState({ id: '', name: '' });
  const [isRenaming, renaming] = useVisible();
  const [isUnfinished, unfinished] = useVisible();
  const [ordered, orderedError] = useMessage();
  const [received, receivedError] = useMessage();
  const submit = useSubmitSupplement({
    isSimpleDemand,
    navigation,
    onOrdered: orderedError.show,
    onReceived: receivedError.show,
    onRefresh,
  });

  const onSubmit = () => {
    if (isUploading(page)) Toast.info('有图片还未上传成功，请等待、重试或删除后再提交', 3);
    else if (checkResourcePass(page)) submit(page);
    else unfinished.show();
  };

  const actions: CardActions = {
    onChange,
    onTyping: setTypedNeed,
    onShowRemarkRecordModal: history.onShowRemarkRecordModal,
    onShowReceivedErrorModal: receivedError.show,
    onShowChangeDemandModal: (name, id) => {
      setRenamed({ id, name });
      renaming.show();
    },
  };
  const onLayoutItem = (top: number) =>
    list.current?.scrollToOffset({ offset: Math.max(0, top - IN_SIGHT), animated: true });

  return (
    <>
      <View ref={area} collapsable={false} onLayout={onAreaLayout} style={styles.parts}>
        <List
          ref={list}
          data={[...needSupplementList, ...otherSupplementList]}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => (
            <>
              {index === 0 && needSupplementList.length > 0 ? (
                <AskedPartsTitle count={needSupplementList.length} />
              ) : null}
              {index === needSupplementList.length ? <OtherPartsTitle /> : null}
              <PartItemComponent
                {...actions}
                need={item}
                index={index}
                isNeed={index < needSupplementList.length}
                onLayout={item.id === needId ? onLayoutItem : undefined}
              />
            </>
          )}
          windowSize={EVERYTHING}
          ListHeaderComponent={<InquiryInfoComponent {...page} />}
          ListHeaderComponentStyle={styles.header}
          contentContainerStyle={{ paddingBottom: getRealSize(40) + roomAtEnd }}
          scrollEventThrottle={16}
          onContentSizeChange={onContentSizeChange}
          onScroll={onScroll}
        />
      </View>
      {isAndroid && isKeyboardUp ? null : (
        <BottomBar style={styles.foot}>
          <ZuButton text="提交" onPress={onSubmit} />
        </BottomBar>
      )}
      <RefreshRequest inquiryId={page.inquiryId} isSimpleDemand={isSimpleDemand} onRefresh={onRefresh} />
      <ZuConfirm
        visible={isUnfinished}
        hideModal={unfinished.hide}
        content="您仍有需要补图的配件未上传图片，是否确认提交？"
        buttons={[{ text: '继续填写' }, { text: '立即提交', onPress: () => submit(page) }]}
      />
      <ChangeDemandModal
        visible={isRenaming}
        name={renamed.name}
        onChangeText={(name) => setRenamed({ ...renamed, name })}
        onHide={renaming.hide}
        onConfirm={() => onChange(renamed.id, changeDemandName(renamed.name))}
      />
      <ZuAlertTinted {...ordered} buttonText="知道了" />
      <ZuConfirm
        {...received}
        buttons={[{ text: '取消' }, { text: '联系译码客服', onPress: () => contactDecodingIM(page) }]}
      />
      <InquiryRemarkRecordModal {...history.sheet} />
    </>
  );
};

const styles = StyleSheet.create({
  parts: { flex: 1, backgroundColor: ViewColor.DEFAULT_BACKGROUND },
  header: { marginBottom: getRealSize(20) },
  foot: { alignItems: 'center', paddingVertical: getRealSize(12) },
});
