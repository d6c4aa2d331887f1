import { flag, or, paramsOf, type Read, text } from '#/core/format/readers';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import type { InquiryId } from '#/services/ids';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { ZuNavigation } from '#/ui/page/ZuNavigation';
import { standIns } from '#/ui/states/standIns';
import { ZuEmptyV2 } from '#/ui/states/ZuEmptyV2';
import { ZuLoading } from '#/ui/states/ZuLoading';
import { SupplementForm } from './SupplementForm';
import { useSupplement } from './useSupplement';

const readParams = paramsOf({
  inquiryId: or(text<InquiryId>, ''),
  isSimpleDemand: or(flag, false),
  /** The part whose card is to be in sight. */
  needId: or(text, ''),
});

declare module '#/core/navigation/ownPages' {
  interface OwnPages {
    /** Where the user came from is told too; nothing is made of it. */
    InquirySupplementInfo: Read<typeof readParams> & { eventName: string };
  }
}

/** Where a garage answers what the decoders of an inquiry want to know: by pictures, words and clearer names. */
export const InquirySupplementInfoScreen = ({ navigation }: ScreenProps) => {
  const { inquiryId, isSimpleDemand, needId } = readParams(navigation.state.params);
  const { page, isLoading, load, refresh, onChange } = useSupplement(inquiryId, isSimpleDemand);
  const standIn = isLoading ? <ZuLoading /> : <ZuEmptyV2 {...standIns.failed} onPress={load} />;
  return (
    <SafeAreaContainer>
      <ZuNavigation navigation={navigation} navigationTitle="补充信息" />
      {page ? (
        <SupplementForm
          page={page}
          isSimpleDemand={isSimpleDemand}
          needId={needId}
          navigation={navigation}
          onRefresh={refresh}
          onChange={onChange}
        />
      ) : (
        standIn
      )}
    </SafeAreaContainer>
  );
};
