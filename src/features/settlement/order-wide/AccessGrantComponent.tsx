import { Image, StyleSheet, View } from 'react-native';
import { useSideAnswer } from '#/core/async/useSideAnswer';
import { getRealSize } from '#/core/device/size';
import { Navigation } from '#/core/navigation/Navigation';
import { RouteNames } from '#/core/navigation/routeNames';
import { getApolloCommonConfig } from '#/services/publicService';
import { TextColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import { Text } from '#/ui/text/Text';

type Props = { isSelect: boolean; changeSelect: () => void };

/** Asks for consent to an account at a parts maker's own points platform. */
export const AccessGrantComponent = ({ isSelect, changeSelect }: Props) => {
  const configuration = useSideAnswer('zizavPointInfo', getApolloCommonConfig);
  const { website = '', privacy = '' } = configuration?.data.zizavPointAgreements ?? {};
  const link = (title: string, location: string) => (
    <Text
      accessibilityRole="link"
      onPress={() => Navigation.navigate(RouteNames.Browser, { mode: 'CLOSE', showTitle: false, location })}
      style={styles.link}
    >
      {title}
    </Text>
  );
  return (
    <View style={styles.row}>
      <Touchable
        accessibilityRole="checkbox"
        aria-checked={isSelect}
        aria-label="同意开通易加网账号"
        hitSlop={touchReach(BOX, BOX)}
        isPreventDouble={false}
        onPress={changeSelect}
      >
        <Image source={isSelect ? CommonImage.circleSelected : CommonImage.circleDefault} style={styles.box} />
      </Touchable>
      <Text style={styles.text}>
        我已阅读{link('《博世易加网使用条款》、', website)}
        {link('《博世易加网隐私条款》', privacy)}，同意开通易加网账号，买博世配件获积分兑好礼
      </Text>
    </View>
  );
};

const BOX = getRealSize(34);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: getRealSize(12), paddingHorizontal: getRealSize(24), paddingTop: getRealSize(24) },
  box: { width: BOX, height: BOX },
  text: { flex: 1, fontSize: getRealSize(24), lineHeight: getRealSize(36), color: TextColor.REMARK_TEXT_DARK },
  link: { color: TextColor.TEXT_CLICK },
});
