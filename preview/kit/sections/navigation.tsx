import type { CSSProperties } from 'react';
import { isIOS } from '#/core/device/platform';
import { ViewColor } from '#/theme/palette';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { ZuNavigation } from '#/ui/page/ZuNavigation';
import { Text } from '#/ui/text/Text';
import { Padded } from '../Padded';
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

/**
 * The custom property is inherited by everything inside the div, which is how a height for the
 * status bar reaches the container. The cast is needed because CSSProperties has no key for custom
 * properties. The platform is asked once, when the module loads, so a later change of platform
 * would not alter the 47px or 0px chosen then.
 */
const underStatusBar = {
  display: 'flex',
  flexDirection: 'column',
  '--safe-top': isIOS() ? '47px' : '0px',
} as CSSProperties;

export const safeArea: Section = {
  title: 'SafeAreaContainer',
  states: {
    '灰色页面，白色标题栏（iOS）': (
      <div style={underStatusBar}>
        <SafeAreaContainer headColor={ViewColor.ZU_WHITE}>
          <ZuNavigation
            navigation={navigation}
            navigationTitle="订单列表"
            style={{ backgroundColor: ViewColor.ZU_WHITE }}
          />
          <Padded>
            <Text>客官，到底啦~</Text>
          </Padded>
        </SafeAreaContainer>
      </div>
    ),
  },
};
