import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { texts } from '#/core/format/readers';
import type { StoreFacility } from '#/features/order-services/settle/settleView';
import { getStorageForApolloConfig } from '#/features/settlement/newOrderService';
import { TextColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Text } from '#/ui/text/Text';

const merged = '本单由多个仓库合并发货，由于不同仓库之间的调配需要时间，时效或许会受到一定影响，';
const builtIn = [`${merged}请与商家沟通明确您的时效要求`, `${merged}上门取件前请先与取件点联系`];

/** Goods that a store first brings together take longer; the platform may word that otherwise. */
export const CollectionHint = ({ facility }: { facility: StoreFacility }) => {
  const [[shipped, pickedUp], setTips] = useState(builtIn);
  useEffect(() => {
    getStorageForApolloConfig('centralizeTips').then((stored) => {
      const tips = texts(stored);
      if (tips.length > 1) setTips(tips);
    });
  }, []);
  return (
    <View style={styles.hint}>
      <Image source={CommonImage.appliedIcon} style={styles.icon} />
      <Text style={styles.text}>{facility.pickedInStore ? pickedUp : shipped}</Text>
    </View>
  );
};

/** How far the logistics below lie over the hint's lower edge. */
export const OVERLAP = getRealSize(30);

const styles = StyleSheet.create({
  hint: {
    flexDirection: 'row',
    gap: getRealSize(10),
    paddingHorizontal: getRealSize(20),
    paddingTop: getRealSize(16),
    paddingBottom: getRealSize(16) + OVERLAP,
    backgroundColor: '#edf9ee',
  },
  icon: { width: getRealSize(32), height: getRealSize(32) },
  text: { flex: 1, fontSize: getRealSize(24), lineHeight: getRealSize(34), color: TextColor.REMARK_TEXT_DARK },
});
