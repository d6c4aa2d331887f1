import { useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { HistoryLink } from '#/features/inquiries/HistoryLink';
import { PartPictures } from '#/features/inquiries/PartPictures';
import type { SupplementRecord } from '#/features/inquiries/supplementRecords';
import { TextColor, ViewColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Text } from '#/ui/text/Text';
import { DecoderRemark } from './DecoderRemark';
import { type Change, describe, descriptionIn, type EnteredNeed, isNameAlone, nameOf, picturesIn } from './entries';
import { getImageTipText } from './getImageTipText';
import { PartDescription } from './PartDescription';
import { PartTitle } from './PartTitle';
import { PictureUploads } from './PictureUploads';

/** What the cards ask of their page. */
export type CardActions = {
  onChange: (needId: string, change: Change) => void;
  onShowChangeDemandModal: (name: string, needId: string) => void;
  onShowRemarkRecordModal: (records: SupplementRecord[], needName: string) => void;
  onShowReceivedErrorModal: (message: string) => void;
  /** The field of this part is typed in, or no longer. */
  onTyping: (needId?: string) => void;
};

type Props = CardActions & {
  need: EnteredNeed;
  /** The place among all parts of the page. */
  index: number;
  /** The decoders asked about this part. */
  isNeed: boolean;
  /** Told once where the card stands in the window; given to the part that the page was opened for. */
  onLayout?: ((top: number) => void) | undefined;
};

const BEING_DECODED = '需求正在译码中，您无法修改信息，请联系译码客服修改';

const OrderedPart = ({ need }: { need: EnteredNeed }) => (
  <>
    <PartPictures
      pictures={picturesIn(need).map(({ resourceValue, resourceName }) => ({
        address: resourceValue,
        kind: resourceName,
      }))}
    />
    <Text style={styles.remark}>{`备注：${descriptionIn(need) || '无'}`}</Text>
  </>
);

/** One part of the inquiry, with what its garage can add. */
export const PartItemComponent = ({ need, index, isNeed, onLayout, ...actions }: Props) => {
  const { id, hasReceice, supplementResourceList, demandName } = need;
  const card = useRef<View>(null);
  const isPlaced = useRef(false);
  const tip = isNeed ? getImageTipText(need) : '';

  const onEdit = (edit: () => void) => {
    if (hasReceice) actions.onShowReceivedErrorModal(BEING_DECODED);
    else edit();
  };
  const onChange = (change: Change) => actions.onChange(id, change);

  const place = () => {
    if (!onLayout || isPlaced.current) return;
    isPlaced.current = true;
    card.current?.measureInWindow((_x, top) => onLayout(top));
  };

  return (
    <View ref={card} collapsable={false} onLayout={place} style={styles.card}>
      <PartTitle
        need={need}
        index={index}
        onRename={() => onEdit(() => actions.onShowChangeDemandModal(nameOf(need), id))}
      />
      {isNameAlone(need) ? (
        <OrderedPart need={need} />
      ) : (
        <>
          <DecoderRemark {...need} />
          <PictureUploads need={need} isNeed={isNeed} index={index} onEdit={onEdit} onChange={onChange} />
          <PartDescription
            text={descriptionIn(need)}
            index={index}
            onChangeText={(text) => onEdit(() => onChange(describe(text)))}
            onFocus={() => actions.onTyping(id)}
            onBlur={() => actions.onTyping()}
          />
          {tip ? (
            <View style={styles.tip}>
              <Image source={CommonImage.tip} style={styles.tipPicture} />
              <Text style={styles.tipText}>{tip}</Text>
            </View>
          ) : null}
        </>
      )}
      {supplementResourceList.length > 1 ? (
        <HistoryLink onPress={() => actions.onShowRemarkRecordModal(supplementResourceList, demandName)} />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    gap: getRealSize(20),
    marginHorizontal: getRealSize(24),
    marginBottom: getRealSize(20),
    padding: getRealSize(24),
    borderRadius: getRealSize(16),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  remark: { fontSize: getRealSize(26), lineHeight: getRealSize(38), color: TextColor.REMARK_TEXT_DARK },
  tip: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(8) },
  tipPicture: { width: getRealSize(28), height: getRealSize(28) },
  tipText: { flex: 1, fontSize: getRealSize(24), color: TextColor.RAD_TEXT },
});
