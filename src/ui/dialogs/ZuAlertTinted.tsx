import { ZuAlert, type ZuAlertProps } from './ZuAlert';

/** `ZuAlert` below the status bar, which takes the shade's colour. */
export const ZuAlertTinted = <Params,>(props: ZuAlertProps<Params>) => <ZuAlert statusBar="tinted" {...props} />;
