import { ZuNavigation } from '#/ui/page/ZuNavigation';
import { Text } from '#/ui/text/Text';
import type { Section } from '../Section';

const navigation = { goBack: () => {} };

export const navigationBar: Section = {
  title: 'ZuNavigation',
  states: {
    普通: <ZuNavigation navigation={navigation} navigationTitle="配件确认" />,
    '标题很长，右侧有内容': (
      <ZuNavigation
        navigation={navigation}
        navigationTitle="上海市浦东新区第一汽车维修服务有限公司"
        rightNavigationSection={<Text>管理</Text>}
      />
    ),
    带阴影: <ZuNavigation navigation={navigation} navigationTitle="收银台" isShowShadow />,
    没有标题: <ZuNavigation navigation={navigation} navigationTitle={undefined} />,
  },
};
