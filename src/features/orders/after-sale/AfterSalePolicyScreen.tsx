import { ScrollView, StyleSheet, View } from 'react-native';
import { useAnswer } from '#/core/async/useAnswer';
import { getRealSize } from '#/core/device/size';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { ViewColor } from '#/theme/palette';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { ZuNavigation } from '#/ui/page/ZuNavigation';
import { standIns } from '#/ui/states/standIns';
import { ZuEmptyV2 } from '#/ui/states/ZuEmptyV2';
import { AfterSalePolicyItem } from './AfterSalePolicyItem';
import { getIdentificationDescription } from './afterSaleService';
import { ChannelAndCertificationItem } from './ChannelAndCertificationItem';
import { ExplainedBlock, HeaderView } from './ExplainedBlock';
import { getChannelDesc, getIdFromUrl, isShowChannel, LabelType } from './policyKeys';
import { type LabelAd, readPolicyParams, toServices } from './policyParams';

/** What the labels and after-sale services of a product or an order line mean. */
export const AfterSalePolicyScreen = ({ navigation }: ScreenProps) => {
  const params = readPolicyParams(navigation.state.params);
  const { afterSalePolicies, extra, qualityChannel, qualityChannelName, originalPictureFlag, labelAds } = params;
  const { shown, isLoading, isError, load } = useAnswer(
    () =>
      getIdentificationDescription(
        toServices(afterSalePolicies),
        extra.businessGroup,
        extra.productId,
        extra.orderId,
        extra.orderItemSeqId,
      ),
    { onRefusal: () => undefined },
  );

  const handleClickChannelDetail = (url: string, title: string) => navigation.navigate('ChannelDetail', { url, title });
  const handelClickCertificationDetail = (url: string, labelName: string) => {
    const id = getIdFromUrl(url);
    if (id) navigation.navigate('CertificationDetail', { id, labelName });
  };

  const labelsOf = (type: string) => labelAds.filter(({ labelType }) => labelType === type);
  const brands = labelsOf(LabelType.BRAND);
  const channels = labelsOf(LabelType.CHANNEL);
  const certifications = labelsOf(LabelType.CERTIFICATION);
  const rowsOf = (
    labels: LabelAd[],
    look: 'brand' | 'channel' | 'certification',
    toDetail?: (url: string, name: string) => void,
  ) =>
    labels.map(({ labelId, labelName, floatingContent, url }) =>
      labelName ? (
        <ChannelAndCertificationItem
          key={`${labelId} ${labelName}`}
          look={look}
          name={labelName}
          describe={floatingContent}
          onPress={toDetail && url ? () => toDetail(url, labelName) : undefined}
        />
      ) : null,
    );

  const hasChannel = isShowChannel(qualityChannel);
  const hasPictureFlag = Object.keys(originalPictureFlag).length > 0;

  const content = () => (
    <ScrollView showsVerticalScrollIndicator={false}>
      <View style={styles.gap} />
      {hasChannel || channels.length || brands.length ? <HeaderView title="渠道说明" /> : null}
      {rowsOf(brands, 'brand')}
      {hasChannel ? (
        <ChannelAndCertificationItem
          look="channel"
          name={qualityChannelName}
          describe={getChannelDesc(qualityChannel)}
        />
      ) : null}
      {rowsOf(channels, 'channel', handleClickChannelDetail)}
      {certifications.length ? <HeaderView title="认证说明" /> : null}
      {rowsOf(certifications, 'certification', handelClickCertificationDetail)}
      {afterSalePolicies.length || hasPictureFlag ? <HeaderView title="服务说明" /> : null}
      {hasPictureFlag ? (
        <ExplainedBlock
          look="picture"
          tagText={originalPictureFlag.originalPictureFlagName ?? ''}
          title={originalPictureFlag.originalPictureFlagName ?? ''}
        >
          {originalPictureFlag.originalPictureFlagDescription}
        </ExplainedBlock>
      ) : null}
      {shown?.map((entry, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a key can come twice, and the rows hold nothing
        <AfterSalePolicyItem key={index} afterSalePolicyData={entry} navigation={navigation} />
      ))}
    </ScrollView>
  );

  return (
    <SafeAreaContainer style={styles.page}>
      <ZuNavigation navigation={navigation} navigationTitle={extra.navTitle ?? '标识说明'} style={styles.page} />
      {isLoading ? <ZuEmptyV2 {...standIns.loading} title="数据加载中..." style={styles.page} /> : null}
      {isError ? <ZuEmptyV2 {...standIns.failed} onPress={load} style={styles.page} /> : null}
      {isLoading || isError ? null : content()}
    </SafeAreaContainer>
  );
};

const styles = StyleSheet.create({
  page: { backgroundColor: ViewColor.ZU_WHITE },
  gap: { height: getRealSize(8), backgroundColor: ViewColor.DEFAULT_BACKGROUND },
});
