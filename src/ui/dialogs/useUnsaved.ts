import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { useBackKey } from '#/core/page/useBackKey';
import { useVisible } from './useVisible';

type Form = { isChanged: boolean; isSaving: boolean };

/**
 * The ways out of a form. While something in it is unsaved they ask first, with the dialog that `question` is for; while
 * it is being saved there is none.
 */
export const useUnsaved = (navigation: Pick<NavigationProp, 'goBack'>, { isChanged, isSaving }: Form) => {
  const [visible, { show, hide }] = useVisible();
  const goBack = () => {
    if (isSaving) return;
    if (isChanged) show();
    else navigation.goBack();
  };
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
