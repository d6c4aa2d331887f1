import { Toast } from '#/core/host/Toast';
import { CopyButton } from '#/features/inquiries/CopyButton';

type Props = {
  num: string;
  /** What it is, for the toast. */
  name: string;
  accessibilityLabel: string;
};

export const CopyComponent = ({ name, ...props }: Props) => (
  <CopyButton {...props} onCopied={(isDone) => Toast.info(`复制${name}${isDone ? '成功' : '失败'}`)} />
);
