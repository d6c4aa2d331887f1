import { CallAlert } from '#/ui/dialogs/CallAlert';

/** The way to customer service. */
export const ContactAlert = (props: { visible: boolean; onClose: () => void }) => (
  <CallAlert
    {...props}
    title="联系客服"
    textOf={(contactNumber) => `拨打电话 ${contactNumber} 联系客服`}
    buttonText="确定"
  />
);
