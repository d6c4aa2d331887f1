import { regExpTester } from '#/core/format/patterns';
import { maskCellphone } from '#/core/format/phoneAndCard';
import { type CustomerManager, searchCustomerManagersByKeyword } from '#/services/companyService';
import { SearchModal } from './SearchModal';

type Props = {
  visible: boolean;
  onClose: () => void;
  placeholder: string;
  /** A shorter text finds nobody. */
  shortest?: number;
  onChoose: (manager: CustomerManager) => void;
};

/** Finds the platform's employee who looks after a garage, by a name in Chinese. */
export const CustomerManagerModal = ({ visible, onClose, placeholder, shortest = 1, onChoose }: Props) => {
  const search = async (typed: string) => {
    if (typed.length < shortest) return [];
    const { errorCode, data } = await searchCustomerManagersByKeyword(typed);
    if (Number(errorCode) > 0) return [];
    const found = (data?.customerManagers ?? []).filter(({ customerManagerName }) => customerManagerName);
    return found.map((manager) => ({ ...manager, cellphone: maskCellphone(manager.cellphone ?? '') }));
  };
  return (
    <SearchModal
      label="客户经理"
      placeholder={placeholder}
      visible={visible}
      checkSearchInput={(typed) => regExpTester({ Chinese: typed })}
      onSearch={search}
      leftItemLabel="customerManagerName"
      rightItemLabel="cellphone"
      addonAfterType="clear"
      onRequestClose={onClose}
      onPressItem={(manager) => {
        onClose();
        onChoose(manager);
      }}
    />
  );
};
