import { host } from './modules';

/** What `show` gives when the user closes the picker without a choice. */
export const DATE_PICKER_CLOSED = 'close';

const picker = () => host.ECDatePicker;
const startOf2010 = () => String(new Date(2010, 0, 1).getTime());

/** The host's date picker. Every date is the text of its milliseconds. */
export const DatePicker = {
  initDatePicker: (max?: string, min?: string, value?: string, title?: string) => {
    const now = String(Date.now());
    DatePicker.setMaxDate(max || now);
    DatePicker.setMinDate(min || startOf2010());
    DatePicker.setValue(value || now);
    DatePicker.setTitle(title || '');
  },
  setMaxDate: (milliseconds: string) => picker()?.setMaxDate(milliseconds),
  setMinDate: (milliseconds: string) => picker()?.setMinDate(milliseconds),
  setValue: (milliseconds: string) => picker()?.setValue(milliseconds),
  setTitle: (title: string) => picker()?.setTitle(title),
  /** The chosen date, or `DATE_PICKER_CLOSED`. */
  show: async () => (await picker()?.show()) ?? DATE_PICKER_CLOSED,
  hide: () => picker()?.hide(),
};
