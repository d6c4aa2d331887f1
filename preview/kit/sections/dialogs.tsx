/*
 * Lets a person open the alert, confirm and prompt dialogs one at a time. Most states hand Opener
 * a function that receives the open flag and a close callback and passes them on as visible and
 * hideModal. Components are used where a state needs memory of its own: a second dialog after the
 * first, an answer to report, or a text to check before closing.
 */
import { useState } from 'react';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { useConfirm } from '#/ui/dialogs/useConfirm';
import { useVisible } from '#/ui/dialogs/useVisible';
import { ZuAlert } from '#/ui/dialogs/ZuAlert';
import { ZuAlertTinted } from '#/ui/dialogs/ZuAlertTinted';
import { ZuConfirm } from '#/ui/dialogs/ZuConfirm';
import { ZuPromptModal } from '#/ui/dialogs/ZuPromptModal';
import { Opener } from '../Opener';
import { Padded } from '../Padded';
import { Report } from '../Report';
import type { Section } from '../Section';

/**
 * Shared by the alert and the confirm, so that both show how they cope with content of several
 * lines.
 */
const long =
  '以下配件的库存不足：前保险杠下部格栅总成（带雷达孔、不带拖车钩盖）、左前大灯（带随动转向）、右后门外拉手。请减少数量，或选择其他商家后重新提交订单。';

export const alerts: Section = {
  title: 'ZuAlert',
  states: {
    只有内容: (
      <Opener>{(isOpen, close) => <ZuAlert visible={isOpen} hideModal={close} content="询价单已失效" />}</Opener>
    ),
    标题和内容: (
      <Opener>
        {(isOpen, close) => (
          <ZuAlertTinted
            visible={isOpen}
            hideModal={close}
            title="追加失败"
            content="询价单已失效"
            buttonText="我知道了"
          />
        )}
      </Opener>
    ),
    '文字很长，点旁边不关闭': (
      <Opener>
        {(isOpen, close) => (
          <ZuAlert visible={isOpen} hideModal={close} title="库存不足" content={long} isAutoCloseModal={false} />
        )}
      </Opener>
    ),
  },
};

/** One dialog opens in the moment in which the other closes. */
const OneAfterTheOther = ({ isOpen, close }: { isOpen: boolean; close: () => void }) => {
  // This flag belongs to the second dialog and is kept apart from isOpen, so the alert can stay up
  // after the confirm has closed. The confirming button calls show and nothing else; closing the
  // confirm is left to ZuConfirm through hideModal. Both dialogs are siblings, as an alert inside
  // the confirm would depend on it staying open.
  const [isDone, { show, hide }] = useVisible();
  return (
    <>
      <ZuConfirm
        visible={isOpen}
        hideModal={close}
        content="确定撤销询价单吗？"
        buttons={[{ text: '取消' }, { text: '确定', onPress: show }]}
      />
      <ZuAlert visible={isDone} hideModal={hide} content="询价单已撤销" />
    </>
  );
};

export const confirms: Section = {
  title: 'ZuConfirm',
  states: {
    只有内容: (
      <Opener>
        {(isOpen, close) => <ZuConfirm visible={isOpen} hideModal={close} content="确定删除该地址吗？" />}
      </Opener>
    ),
    只有标题: (
      <Opener>{(isOpen, close) => <ZuConfirm visible={isOpen} hideModal={close} title="您确定要撤销申请？" />}</Opener>
    ),
    '标题、内容和提示': (
      <Opener>
        {(isOpen, close) => (
          <ZuConfirm
            visible={isOpen}
            hideModal={close}
            title="修改物流"
            content="相同共享仓的物流方式将会一同修改，确定要修改吗？"
            tip="修改后需要重新选择优惠券"
            buttons={[{ text: '取消' }, { text: '确定修改' }]}
            showCloseBtn
          />
        )}
      </Opener>
    ),
    文字很长: (
      <Opener>
        {(isOpen, close) => <ZuConfirm visible={isOpen} hideModal={close} title="库存不足" content={long} />}
      </Opener>
    ),
    '确定后，紧接着打开另一个': (
      <Opener>{(isOpen, close) => <OneAfterTheOther isOpen={isOpen} close={close} />}</Opener>
    ),
  },
};

const LogOut = () => {
  // The hook hands back the dialog component together with its controls. What to do on
  // confirmation is given at show, while title and content are given where the dialog is rendered.
  const [ConfirmDialog, { show, hide }] = useConfirm();
  const [answer, setAnswer] = useState('尚未退出');
  // The handler hides the dialog itself after it has recorded the answer.
  const logOut = () => {
    setAnswer('已退出');
    hide();
  };
  return (
    <Padded>
      <ZuButton type="lightGray" text="退出登录" onPress={() => show({ onConfirm: logOut })} />
      <Report>{answer}</Report>
      <ConfirmDialog title="退出登录" content="是否确定退出您的账号？" />
    </Padded>
  );
};

export const confirmHook: Section = { title: 'useConfirm', states: { 普通: <LogOut /> } };

const Rejection = ({ isOpen, close }: { isOpen: boolean; close: () => void }) => {
  // The modal reports its text through onChangeText, and the copy kept here decides what the
  // confirming button does: an empty string is falsy and turns the error on with the dialog still
  // open, while a non-empty reason closes it. Cancelling closes without a check.
  const [reason, setReason] = useState('');
  const [isShowError, setShowError] = useState(false);
  return (
    <ZuPromptModal
      visible={isOpen}
      hideModal={close}
      title="拒绝原因"
      placeholder="请输入拒绝原因"
      errorText="请输入拒绝原因"
      isShowError={isShowError}
      onChangeText={setReason}
      buttons={[
        { text: '取消', onPress: close },
        { text: '确定', onPress: () => (reason ? close() : setShowError(true)) },
      ]}
    />
  );
};

export const prompts: Section = {
  title: 'ZuPromptModal',
  states: { '不填写就确定，会提示': <Opener>{(isOpen, close) => <Rejection isOpen={isOpen} close={close} />}</Opener> },
};
