/*
 * Builds the head of an inquiry's page: the status banner, a card of facts in two groups, and up
 * to three groups of pictures. carFacts and orderFacts turn the same info into plain lists of
 * facts, which FactLine draws one by one. What doesn't apply is either left out of the list or
 * replaced by a dash, so the drawing code needs no knowledge of inquiries.
 */
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { Toast } from '#/core/host/Toast';
import { CopyButton } from '#/features/inquiries/CopyButton';
import { InquiryColor, TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { type InquiryHeaderInfo, QualityShowType } from './getInquiryDataSource';
import { PictureGroup } from './PictureGroup';
import { StatusBanner } from './StatusBanner';

/**
 * A kind that isn't listed is shown under its own code. For example, NAMEPLATE and HEADSTOCK give
 * the title 铭牌图 + 车头图.
 */
const pictureNames: Partial<Record<string, string>> = { NAMEPLATE: '铭牌图', HEADSTOCK: '车头图', TAILSTOCK: '车尾图' };

/**
 * Shared by all the copy buttons of the card; the user hears of a failed copy too.
 */
const onCopied = (isDone: boolean) => (isDone ? Toast.success('复制成功') : Toast.fail('复制失败'));

/**
 * The label also serves as the React key, so it must be unique within its group.
 */
type Fact = { label: string; value: string; isCopied?: boolean; tag?: { text: string; isRed?: boolean } | undefined };

/**
 * The accident tag depends on isAccident first, and isInsuranceDirect merely chooses its wording;
 * the insurer's line depends on isInsuranceDirect alone. An empty VIN is shown as a dash and, like
 * a VIN that is itself a dash, gets no copy button.
 */
const carFacts = (info: InquiryHeaderInfo): Fact[] => [
  {
    label: '询价单号',
    value: info.inquiryId ?? '',
    isCopied: true,
    tag: info.isAccident ? { text: info.isInsuranceDirect ? '保险事故单' : '事故单', isRed: true } : undefined,
  },
  { label: 'VIN码', value: info.vin || '-', isCopied: info.vin !== '' && info.vin !== '-' },
  { label: '车型', value: info.vehicleInfo },
  ...(info.isInsuranceDirect ? [{ label: '保险公司', value: info.insuranceCompanyShortName || '--' }] : []),
];

/**
 * With SINGLE_QUALITY the line about quality is left out here, because InquiryDetailItemCard then
 * names the quality with each part.
 */
const orderFacts = (info: InquiryHeaderInfo): Fact[] => [
  { label: '发票', value: info.invoice },
  ...(info.qualityShowType === QualityShowType.SINGLE_QUALITY
    ? []
    : [{ label: '配件品质', value: info.qualitiesType.join('、') }]),
  {
    label: '询价人',
    value: `${info.createdName} ${info.contactNumber ? `(${info.contactNumber})` : ''}`,
    tag: info.isAnonymous ? { text: '已匿名' } : undefined,
  },
  { label: '收货地址', value: info.inquiryAddress },
];

/**
 * The text is cut after two lines, but the copy button receives the whole value.
 */
const FactLine = ({ label, value, isCopied, tag }: Fact) => (
  <View style={styles.line}>
    <Text style={styles.label}>{`${label}：`}</Text>
    <View style={styles.values}>
      <Text numberOfLines={2} style={styles.value}>
        {value}
      </Text>
      {isCopied ? <CopyButton num={value} onCopied={onCopied} /> : null}
      {tag ? <Text style={[styles.tag, tag.isRed ? styles.redTag : null]}>{tag.text}</Text> : null}
    </View>
  </View>
);

/** What became of the inquiry, what it was about, and the pictures that were sent with it. */
export const InquiryDetailHeader = ({ cardInfo }: { cardInfo: InquiryHeaderInfo }) => {
  // PictureGroup draws nothing for an empty list, so a missing vinPicture becomes one. The remarks
  // are a child of the parts list group and therefore appear only together with its pictures.
  const { vinPicture, picDemand, picDemandUrls, partsListUrls, remarks } = cardInfo;
  return (
    <View style={styles.header}>
      <StatusBanner {...cardInfo} />
      <View style={styles.card}>
        {carFacts(cardInfo).map((fact) => (
          <FactLine key={fact.label} {...fact} />
        ))}
        <View style={styles.divider} />
        {orderFacts(cardInfo).map((fact) => (
          <FactLine key={fact.label} {...fact} />
        ))}
      </View>
      <PictureGroup title="识别VIN码图" pictures={vinPicture ? [vinPicture] : []} />
      <PictureGroup title={picDemand.map((kind) => pictureNames[kind] ?? kind).join(' + ')} pictures={picDemandUrls} />
      <PictureGroup title="配件清单" pictures={partsListUrls}>
        {remarks ? <Text style={styles.value}>{`备注：${remarks}`}</Text> : null}
      </PictureGroup>
    </View>
  );
};

/**
 * The card's negative top margin of 60 pulls it over the banner, which keeps 80 free at its
 * bottom, so 20 remain between the banner's text and the card. The red tag's lower line height
 * makes up for the height that its border adds.
 */
const styles = StyleSheet.create({
  header: { paddingBottom: getRealSize(20) },
  card: {
    gap: getRealSize(16),
    marginHorizontal: getRealSize(24),
    marginTop: -getRealSize(60),
    padding: getRealSize(24),
    borderRadius: getRealSize(16),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  divider: { height: StyleSheet.hairlineWidth, backgroundColor: ViewColor.SPLIT_LINE },
  line: { flexDirection: 'row' },
  label: {
    width: getRealSize(173),
    fontSize: getRealSize(28),
    lineHeight: getRealSize(40),
    color: TextColor.REMARK_TEXT_DARK,
  },
  values: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: getRealSize(12) },
  value: { flexShrink: 1, fontSize: getRealSize(28), lineHeight: getRealSize(40), color: TextColor.MAIN_TEXT },
  tag: {
    paddingHorizontal: getRealSize(10),
    borderRadius: getRealSize(4),
    fontSize: getRealSize(22),
    lineHeight: getRealSize(34),
    color: TextColor.YELLOW,
    backgroundColor: '#FCECDA',
  },
  redTag: {
    borderWidth: 1,
    borderColor: InquiryColor.ACCIDENT_BORDER_COLOR,
    lineHeight: getRealSize(32),
    color: TextColor.RAD_TEXT,
    backgroundColor: 'transparent',
  },
});
