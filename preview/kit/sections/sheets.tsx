/*
 * Shows the general modal with its directions and animations, and the action sheet that explains a
 * text. The modals are controlled from outside: Opener supplies the open flag and the close
 * callback, which reach both the modal and its content. The action sheet is opened through a ref
 * instead. The sheet, card and panel styles give the contents their size and white background, and
 * are read when a state renders.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { ExplainActionSheet, type ExplainActionSheetHandle } from '#/ui/dialogs/ExplainActionSheet';
import { useVisible } from '#/ui/dialogs/useVisible';
import { ZuConfirm } from '#/ui/dialogs/ZuConfirm';
import { ZuModal, type ZuModalProps } from '#/ui/dialogs/ZuModal';
import { List } from '#/ui/page/List';
import { Text } from '#/ui/text/Text';
import { Opener } from '../Opener';
import { Padded } from '../Padded';
import type { Section } from '../Section';

/**
 * The numbering makes the names unique, which the list relies on because it uses the name as its
 * key.
 */
const companies = Array.from({ length: 30 }, (_, index) => `物流公司 ${index + 1}`);

/**
 * The sheet has a fixed height of 900 units, while the vertical padding of 30 rows alone takes 30
 * × 56 = 1680, so the list has to scroll. That lets scrolling be tried against the swipe that
 * closes the sheet.
 */
const Companies = () => (
  <View style={styles.sheet}>
    <Text style={styles.title}>请选择</Text>
    <List
      data={companies}
      keyExtractor={(name) => name}
      renderItem={({ item }) => <Text style={styles.row}>{item}</Text>}
    />
  </View>
);

/** A dialog over a sheet stands among the sheet's children. */
const AskingCard = ({ close }: { close: () => void }) => {
  // Two levels of closing meet here: hide puts away the question alone, while close comes from the
  // surrounding modal and is what the confirming button calls. Cancelling has no handler of its
  // own and leaves the card open.
  const [isAsking, { show, hide }] = useVisible();
  return (
    <View style={styles.card}>
      <Text style={styles.title}>车辆到店</Text>
      <ZuButton text="确定" style={styles.button} onPress={show} />
      <ZuConfirm
        visible={isAsking}
        hideModal={hide}
        content="车辆已经到店了吗？"
        buttons={[{ text: '取消' }, { text: '确定', onPress: close }]}
      />
    </View>
  );
};

/**
 * The content is a function for two reasons: it can receive close, and it runs when Opener
 * renders. An element built in the call would read styles while the module loads, before the
 * constant at the end has its value. The extra props are spread last and so override visible and
 * requestClose if they are given.
 */
const opening = (content: (close: () => void) => ZuModalProps['children'], props: Partial<ZuModalProps> = {}) => (
  <Opener>
    {(isOpen, close) => (
      <ZuModal visible={isOpen} requestClose={close} {...props}>
        {content(close)}
      </ZuModal>
    )}
  </Opener>
);

/**
 * The bottom sheet is written out in full because its onSwipeDown needs close, and the props given
 * to opening are fixed before close exists.
 */
export const modals: Section = {
  title: 'ZuModal',
  states: {
    '底部，可以下拉关闭': (
      <Opener>
        {(isOpen, close) => (
          <ZuModal visible={isOpen} requestClose={close} onSwipeDown={close} direction="bottom" topSafeArea={false}>
            <Companies />
          </ZuModal>
        )}
      </Opener>
    ),
    '居中，上面再打开一个对话框': opening((close) => <AskingCard close={close} />),
    从右边滑入: opening(() => <Text style={[styles.panel, styles.title]}>车型</Text>, {
      animationType: 'slideRight',
      direction: 'right',
      topSafeArea: false,
      bottomSafeArea: false,
    }),
    缩放: opening((close) => <AskingCard close={close} />, { animationType: 'zoom' }),
    淡入: opening((close) => <AskingCard close={close} />, { animationType: 'fade' }),
  },
};

/**
 * The prop type is derived from the component's own first parameter, so it follows changes there.
 * Partial lets a state leave out texts, such as the title.
 */
const Explanation = (props: Partial<Parameters<typeof ExplainActionSheet>[0]>) => {
  // The ref is null until the sheet has mounted, and the optional call in onPress then does
  // nothing. No Opener is needed, because no open flag is kept here.
  const sheet = useRef<ExplainActionSheetHandle>(null);
  return (
    <View style={styles.page}>
      <Padded>
        <ZuButton type="lightGray" text="打开" onPress={() => sheet.current?.toShowActionSheet()} />
      </Padded>
      <ExplainActionSheet ref={sheet} {...props} />
    </View>
  );
};

export const actionSheets: Section = {
  title: 'ExplainActionSheet',
  states: {
    '标题、提醒和说明': (
      <Explanation
        title="优惠明细"
        remindText="优惠金额以结算时为准"
        explainTextStr="订单金额满 500 元减 30 元。每个账号每天可以使用一次，不能与平台优惠券同时使用。"
      />
    ),
    没有标题: <Explanation explainTextStr="商家当天 16:00 以后收到的订单，将在下一个工作日发货。" />,
  },
};

/**
 * The card is 610 units wide and its button 514 with a left margin of 48, which leaves 48 on the
 * right and centres the button.
 */
const styles = StyleSheet.create({
  sheet: {
    height: getRealSize(900),
    borderTopLeftRadius: getRealSize(30),
    borderTopRightRadius: getRealSize(30),
    backgroundColor: '#fff',
  },
  title: { padding: getRealSize(32), fontSize: getRealSize(32), fontWeight: '500', textAlign: 'center' },
  row: { padding: getRealSize(28), fontSize: getRealSize(28) },
  card: {
    width: getRealSize(610),
    paddingBottom: getRealSize(40),
    borderRadius: getRealSize(32),
    backgroundColor: '#fff',
  },
  button: { width: getRealSize(514), marginLeft: getRealSize(48) },
  panel: { flex: 1, width: getRealSize(680), backgroundColor: '#fff' },
  page: { height: getRealSize(900) },
});
