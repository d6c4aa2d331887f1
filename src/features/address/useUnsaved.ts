import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { useBackKey } from '#/core/page/useBackKey';
import { useVisible } from '#/ui/dialogs/useVisible';

/** The ways out of a form. While something in it is unsaved they ask first, with the dialog that `question` is for. */
export const useUnsaved = (navigation: Pick<NavigationProp, 'goBack'>, isChanged: boolean) => {
  const [visible, { show, hide }] = useVisible();
  const goBack = () => (isChanged ? show() : navigation.goBack());
  useBackKey(() => {
    goBack();
    return true;
  });
  const question = {
    visible,
    hideModal: hide,
    content: '修改的信息还未保存，确认现在返回吗?',
    contentTextStyle: { textAlign: 'left' },
    buttons: [{ text: '取消' }, { text: '确认', onPress: () => navigation.goBack() }],
  } as const;
  return { goBack, question };
};
